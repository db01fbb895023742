export interface PictureOptions {
  format?: "jpg" | "png";
  /** From 0 to 1, of a JPEG. */
  quality?: number;
  /** Pixels for each point of the layout. Without it, as many as the screen has. */
  scale?: number;
}
