import { useIsFocused } from '@react-navigation/native';
import { ComingSoon } from '../../../ui/layout/ComingSoon';
import { ScreenSafeArea } from '../../../ui/layout/ScreenSafeArea';
import { AppReviewPrompt } from '../AppReview';

export default function Home() {
  return (
    <ScreenSafeArea>
      <ComingSoon title="Home" />
      <AppReviewPrompt isFocused={useIsFocused()} />
    </ScreenSafeArea>
  );
}
