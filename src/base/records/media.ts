/** The URLs of a profile picture. Users without one don't have this record. */
export interface UserMedia {
  user_big: string;
  user_small: string;
  default_big: string;
  default_small: string;
}
