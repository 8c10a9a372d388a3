import { AppConfig } from '~/base/config';
import type { PaymentRecord } from '~/base/records/checkout';
import { openUrl } from '~/platform/openUrl';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';

/** The link to the places where a purchase can be paid. The app knows it for one cash network only. */
export const Branches = ({ method }: Partial<PaymentRecord>) =>
  method === 'rapipago' && (
    <UnderlinedLinkButton text="Ver sucursales" onPress={() => openUrl(AppConfig.cashBranchesURL)} />
  );
