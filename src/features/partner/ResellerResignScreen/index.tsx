import { useParams } from '~/navigation/useParams';
import { Leaving } from '../shared/leaving';
import { resellerPartings } from './resellerPartings';

/** Lets a reseller refuse a supplier, end an agreement, or leave the programme. */
export default function ResellerResignScreen() {
  const { type, ...bond } = useParams<'ResellerResignScreen'>();
  return <Leaving way={resellerPartings[type]} {...bond} />;
}
