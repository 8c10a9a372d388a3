import { useRoute } from '@react-navigation/native';
import { AppConfig } from '~/base/config';
import { useHeader } from '~/ui/header/useHeader';
import { SitePage } from '~/ui/layout/SitePage';

const paths: Record<string, string> = {
  TermsAndConditions: 'ayuda/t&c',
  Politics: 'ayuda/politicas',
  ConsumerDefense: 'ayuda/defensa-consumidor',
};

/** What the law wants to be read, as the web site has it. */
export default function LegalPage() {
  useHeader({ title: '' });
  return <SitePage uri={AppConfig.baseURL + paths[useRoute().name]} />;
}
