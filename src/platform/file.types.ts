/** A file that the user picked, or a photo of the server, by its address. */
export interface PickedFile {
  uri: string;
  name: string;
  type: string;
}
