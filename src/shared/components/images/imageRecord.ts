/** A picture as the server describes it (its type `Image`). */
export interface ImageRecord {
  readonly __typename?: "Image";
  readonly url: string;
  readonly altText?: string | null;
  /** Not everybody wants to see it: it is shown blurred. */
  readonly sensitive?: boolean;
  /** A tiny preview, as Base64. */
  readonly thumbhash?: string | null;
  readonly width?: number | null;
  readonly height?: number | null;
}

/** For what takes a record where only the address is known. */
export const createReducedImageFromUrl = (url: string) =>
  ({
    __typename: "Image",
    width: null,
    height: null,
    url,
    altText: null,
    sensitive: false,
    thumbhash: null,
  }) as const satisfies ImageRecord;
