import { useParams } from '~/navigation/useParams';
import { Leaving } from '../shared/leaving';
import { resellerPartings } from './resellerPartings';

/** A reseller refuses a supplier, parts from one, or leaves the programme. */
export default function ResellerResignScreen() {
  const { type = 'dropout', ...bond } = useParams<'ResellerResignScreen'>();
  return <Leaving way={resellerPartings[type]} {...bond} />;
}
