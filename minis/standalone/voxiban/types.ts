import type { MiniProduct } from "@app/minis-sdk";

export interface FavoriteProduct {
  productId: string;
  /** Empty when the product has none. */
  productImage: string;
  rezeId: string;
  rezeName: string;
  productTitle: string;
  price: MiniProduct["price"];
  productRating: MiniProduct["reviewAnalytics"];
}

export interface AudioSegment {
  /** An address, or a file that is packaged with the app. */
  url: string | number;
  /** In seconds. */
  duration: number;
}

/** A product whose review can be heard: the segments follow each other. */
export interface ReviewedProduct extends FavoriteProduct {
  audioSegments: AudioSegment[];
}

export type Routes = {
  Home: undefined;
  ProductSelection: undefined;
  Generating: { selectedProducts: FavoriteProduct[] };
  ProductRoulette: { selectedProducts: ReviewedProduct[] };
  NoFavorites: undefined;
  VoiceSettings: undefined;
};
