import { ComingSoon } from '../../../ui/layout/ComingSoon';
import { ScreenSafeArea } from '../../../ui/layout/ScreenSafeArea';

export default function Home() {
  return (
    <ScreenSafeArea>
      <ComingSoon title="Home" />
    </ScreenSafeArea>
  );
}
