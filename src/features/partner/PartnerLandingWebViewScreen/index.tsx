import { AppConfig } from '~/base/config';
import { SitePage } from '~/ui/layout/SitePage';

/** What the web site tells of the programme. */
export default function PartnerLandingWebViewScreen() {
  return <SitePage uri={AppConfig.partnerLandingURL} />;
}
