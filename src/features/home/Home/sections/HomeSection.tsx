import { memo } from 'react';
import { HomeClosetSection } from './HomeClosetSection';
import { HomeProductSection } from './HomeProductSection';
import type { HomeSectionProps } from './props';

// The server may send types that this version of the app doesn't know. They aren't shown.
const kinds: Partial<Record<string, typeof HomeProductSection>> = {
  products: HomeProductSection,
  users: HomeClosetSection,
};

export const HomeSection = memo(function HomeSection(props: HomeSectionProps) {
  const Kind = kinds[props.section.type];
  return Kind ? <Kind key={props.section.source} {...props} /> : null;
});
