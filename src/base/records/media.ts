/** Addresses of the profile picture; the whole record is absent when there is none. */
export interface UserMedia {
  user_big: string;
  user_small: string;
  default_big: string;
  default_small: string;
}
