/** A photo, as the partner sends it. */
export interface MarrowbyPost {
  id: string;
  main_image_url: string;
  links: readonly MarrowbyLink[];
}

/** Something on a photo. */
export interface MarrowbyLink {
  id: string | number;
  /** Where its mark begins, as parts of the photo's width and height. */
  relative_x: number;
  relative_y: number;
  /** Without an id it is no product. */
  product?: { remote_id?: string | number | null } | null;
}
