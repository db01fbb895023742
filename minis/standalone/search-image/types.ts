import type { Photo } from "@app/minis-sdk";

/** What was found on a photo. */
export interface Analysis {
  searchQueries: string[];
  /** Light where the object is. Empty when it couldn't be outlined. */
  maskUrl: string;
}

/** A search that the phone keeps. */
export interface SavedSearch extends Analysis {
  /** The photo, and the search's key. */
  imageUrl: string;
  resultsCount: number;
  /** The photo's main colour. */
  color: string;
  /** In milliseconds. */
  timestamp: number;
}

export type Routes = {
  HomeScreen: undefined;
  LoadingScreen: { photo: Photo };
  /** A search that comes with its photo is new, and is saved. */
  ResultsScreen: Analysis & { imageUri: string; photo?: Photo };
  PreviousSearchesScreen: undefined;
};
