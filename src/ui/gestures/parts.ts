/**
 * The components that need the gesture and animation libraries, which are half of the app's code. Only
 * `useGestures` may import this file, and does so with `import()`. Otherwise a browser would load the
 * libraries before it shows the first page.
 */
export { Cropper } from './Cropper';
export { SortableList } from './SortableList';
export { ZoomSlides } from './ZoomSlides';
