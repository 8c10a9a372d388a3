import { useRoute } from '@react-navigation/native';
import { AppConfig } from '~/base/config';
import { useHeader } from '~/ui/header/useHeader';
import { SitePage } from '~/ui/layout/SitePage';

const paths: Record<string, string> = {
  TermsAndConditions: 'ayuda/t&c',
  Politics: 'ayuda/politicas',
  ConsumerDefense: 'ayuda/defensa-consumidor',
};

/** Shows the legal page of the web site that belongs to the name of the route. */
export default function LegalPage() {
  useHeader({ title: '' });
  return <SitePage uri={AppConfig.baseURL + paths[useRoute().name]} />;
}
