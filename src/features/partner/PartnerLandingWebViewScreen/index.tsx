import { AppConfig } from '~/base/config';
import { SitePage } from '~/ui/layout/SitePage';

/** The web site's page about the programme. */
export default function PartnerLandingWebViewScreen() {
  return <SitePage uri={AppConfig.partnerLandingURL} />;
}
