/** A browser has no safe: local storage, which no other origin can read. */
export { disk as secret } from './disk';
