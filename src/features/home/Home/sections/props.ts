import type { LoadedHomeSection } from '~/state/home/slice';

export interface HomeSectionProps {
  section: LoadedHomeSection;
  /** Its place among the sections of the page. */
  sectionId: number;
  /** It is in view, or comes next. */
  load: boolean;
}
