import { useParams } from '~/navigation/useParams';
import { Leaving } from '../shared/leaving';
import { supplierPartings } from './supplierPartings';

/** A supplier parts from her reseller or leaves the programme, or asks for another one after the last. */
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
