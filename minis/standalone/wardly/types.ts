export interface Outfit {
  id: string;
  /** The local day, such as "2026-03-07". A day can have several outfits. */
  date: string;
  /** A picture on a transparent background. */
  imageUrl?: string;
}

export type Routes = {
  Entry: undefined;
  "Calendar.Home": { isFirstLoad?: boolean } | undefined;
  "Calendar.ProcessingImage": undefined;
  "Calendar.UploadConfirmation": undefined;
};
