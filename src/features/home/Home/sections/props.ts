import type { LoadedHomeSection } from '~/state/home/slice';

export interface HomeSectionProps {
  section: LoadedHomeSection;
  /** The index of the section on the page. */
  sectionId: number;
  /** Whether to load the content, because the section is in view or the next one. */
  load: boolean;
}
