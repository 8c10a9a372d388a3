/**
 * Everything that needs the libraries for gestures, which are half of the program. Only `useGestures` imports this
 * file: whatever else did would have a browser load them before the first page.
 */
export { Cropper } from './Cropper';
export { SortableList } from './SortableList';
export { ZoomSlides } from './ZoomSlides';
