/*
 * Mounts the dialogs about uploads and about unsaved changes together.
 */
import { PublishingResult } from './PublishingResult';
import { UnsavedProduct } from './UnsavedProduct';

export default function SellingResults() {
  return (
    <>
      <PublishingResult />
      <UnsavedProduct />
    </>
  );
}
