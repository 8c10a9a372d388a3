import type { Choice } from '~/state/checkout/state';

/** The campaigns that take something off this purchase, each with the amount. */
export const onOffer = ({ campaigns, campaignValues }: Choice) =>
  campaigns
    .map((campaign) => ({ ...campaign, value: campaignValues?.[campaign.id] ?? 0 }))
    .filter(({ value }) => value > 0);
