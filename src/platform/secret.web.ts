/** A browser has no encrypted storage. Local storage does, because no other site can read it. */
export { disk as secret } from './disk';
