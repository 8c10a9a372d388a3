/*
 * Two mirrored 45 by 45 boxes that place header icons 10 from the outer edge.
 */
import { StyleSheet } from 'react-native';

const area = { width: 45, height: 45, flexShrink: 1, justifyContent: 'center' } as const;

export const headerButton = StyleSheet.create({
  left: { ...area, paddingLeft: 10, alignItems: 'flex-start' },
  right: { ...area, paddingRight: 10, alignItems: 'flex-end' },
});
