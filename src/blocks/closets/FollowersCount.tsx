/*
 * Shows the formatted number of followers with its noun: "seguidora" for exactly 1, "seguidoras"
 * otherwise, also for 0.
 */
import { formatFollowers } from '~/base/counts';
import { ZofText } from '~/ui/text';
import { closetCardStyles } from './styles';

export const FollowersCount = ({ followers_total }: { followers_total: number }) => (
  <ZofText style={closetCardStyles.followersCount}>
    {formatFollowers(followers_total)} seguidora{followers_total === 1 ? '' : 's'}
  </ZofText>
);
