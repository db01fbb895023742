export interface Artist {
  /** The music service's. */
  id: string;
  name: string;
  /** Screens show the first. */
  images: { url: string }[];
  genres: string[];
  /** From 0 to 100. */
  popularity: number;
  /** As `#rrggbb`. */
  color: string;
}

export type Routes = {
  Home: undefined;
  Auth: undefined;
  Artists: undefined;
};
