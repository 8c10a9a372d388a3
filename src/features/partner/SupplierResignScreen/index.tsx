import { useParams } from '~/navigation/useParams';
import { Leaving } from '../shared/leaving';
import { ofSupplier } from './ofSupplier';

/** A supplier parts from her reseller or leaves the programme, or asks for another one after the last. */
export default function SupplierResignScreen() {
  const { relation, expired, isDropout } = useParams<'SupplierResignScreen'>();
  const ofRelation = relation?.status === 'STATUS_FINISHED' ? ofSupplier.again : ofSupplier.end;
  return (
    <Leaving
      way={relation && !isDropout ? ofRelation : ofSupplier.dropout}
      relation={relation}
      expired={expired}
    />
  );
}
