/*
 * Shows a coming-soon notice titled with the name of whatever route it is mounted under.
 */
import { useRoute } from '@react-navigation/native';
import { ComingSoon } from '~/ui/layout/ComingSoon';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';

export default function Placeholder() {
  const { name } = useRoute();
  return (
    <ScreenSafeArea>
      <ComingSoon title={name} />
    </ScreenSafeArea>
  );
}
