/** A browser has no encrypted storage, so this is its local storage, which no other site can read. */
export { disk as secret } from './disk';
