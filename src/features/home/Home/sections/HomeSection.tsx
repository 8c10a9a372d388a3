import { memo } from 'react';
import type { HomeSection as Section } from '~/state/home/slice';
import { HomeClosetSection } from './HomeClosetSection';
import { HomeProductSection } from './HomeProductSection';

export interface HomeSectionProps {
  section: Section;
  /** Its place among the sections of the page. */
  sectionId: number;
  /** It is in view, or comes next. */
  load: boolean;
}

// The server may know other kinds than this version of the app.
const kinds: Partial<Record<string, typeof HomeProductSection>> = {
  products: HomeProductSection,
  users: HomeClosetSection,
};

export const HomeSection = memo(function HomeSection(props: HomeSectionProps) {
  const Kind = kinds[props.section.type];
  return Kind ? <Kind key={props.section.source} {...props} /> : null;
});
