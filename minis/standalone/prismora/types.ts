export type Routes = {
  Onboarding: object | undefined;
  Photo: undefined;
  /** A season such as "deep-winter", and the address of the user's picture without its background. */
  Results: { paletteId: string; image: string };
  SharedContent: { publicId: string };
};
