import { useIsFocused } from '@react-navigation/native';
import { ComingSoon } from '../../../ui/layout/ComingSoon';
import { ScreenSafeArea } from '../../../ui/layout/ScreenSafeArea';
import { AppReviewPrompt } from '../AppReview';
import { useAccountCheck } from './useAccountCheck';

export default function Home() {
  useAccountCheck();
  return (
    <ScreenSafeArea>
      <ComingSoon title="Home" />
      <AppReviewPrompt isFocused={useIsFocused()} />
    </ScreenSafeArea>
  );
}
