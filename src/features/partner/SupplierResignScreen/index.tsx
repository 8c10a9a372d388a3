import { useParams } from '~/navigation/useParams';
import { Leaving } from '../shared/leaving';
import { supplierPartings } from './supplierPartings';

/**
 * Lets a supplier end an agreement, leave the programme, or ask for another reseller when her last agreement is
 * over.
 */
export default function SupplierResignScreen() {
  const { relation, expired, isDropout } = useParams<'SupplierResignScreen'>();
  const ofRelation = relation?.status === 'STATUS_FINISHED' ? supplierPartings.again : supplierPartings.end;
  return (
    <Leaving
      way={relation && !isDropout ? ofRelation : supplierPartings.dropout}
      relation={relation}
      expired={expired}
    />
  );
}
