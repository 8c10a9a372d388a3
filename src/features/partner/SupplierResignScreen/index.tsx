import { useParams } from '~/navigation/useParams';
import { Leaving } from '../shared/leaving';
import { ofSupplier } from '../shared/leaving/ofSupplier';

/** A supplier parts from her reseller, or leaves the programme. */
export default function SupplierResignScreen() {
  const { relation, expired, isDropout } = useParams<'SupplierResignScreen'>();
  return (
    <Leaving
      way={relation && !isDropout ? ofSupplier.end : ofSupplier.dropout}
      relation={relation}
      expired={expired}
    />
  );
}
