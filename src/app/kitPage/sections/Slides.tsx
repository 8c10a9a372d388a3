/*
 * Shows the carousel with three pictures, each as wide as a slide.
 */
import { Slides } from '~/ui/carousels/Slides';
import { Picture } from '~/ui/Picture';
import { Sample } from '../Sample';

/**
 * The literal types from "as const" let the entries serve as picture names.
 */
const guides = ['welcome', 'publishing', 'commission'] as const;

export default function SlidesSection() {
  return (
    <Sample title="Slides">
      <Slides
        items={guides}
        width={300}
        renderItem={({ item }) => <Picture name={item} style={{ width: 300, height: 240 }} />}
      />
    </Sample>
  );
}
