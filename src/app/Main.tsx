import { Container } from './navigators/Container';
import { RootNavigator } from './navigators/RootNavigator';

/** The pages and what lies over them. */
export function Main() {
  return (
    <Container onReady={() => undefined} onRoute={() => undefined}>
      <RootNavigator />
    </Container>
  );
}
