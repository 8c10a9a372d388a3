/*
 * Renders a page that consists of the single text "Kit".
 */
import { Text } from 'react-native';

export default function KitPage() {
  return <Text>Kit</Text>;
}
