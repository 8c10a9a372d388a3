import { Picture } from '~/ui/Picture';

/** Shown for a closet that has no products yet. */
export const ComingSoonNotice = () => (
  <Picture
    name="coming-soon"
    label="Muy pronto va a haber productos"
    style={{ width: '100%', height: 100, marginVertical: 10 }}
  />
);
