import { showAlert } from '~/platform/alert';

const MEGABYTE = 1024 * 1024;
const LARGEST = 1.5;

/** Whether a file of so many bytes is too large to be sent. If it is, the user is told. */
export function isTooLarge(size: number): boolean {
  const isOver = Math.round((size / MEGABYTE) * 100) / 100 > LARGEST;
  if (isOver) showAlert('Ups!', 'Parece que el archivo que intentas cargar es demasiado grande');
  return isOver;
}
