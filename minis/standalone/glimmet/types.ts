import type { FoundProduct } from "./products/useFoundProducts";

/** What the model makes of a photo, once it has been read with care. */
export interface SkinAnalysisResult {
  /** Dry, Oily, Normal, Combination or Sensitive; the model may say something else. */
  skinType: string;
  shortDescription: string;
  generalDescription: string;
  skinConcerns: { concern: string; simpleExplanation: string }[];
  productRecommendations: { recommendations: Recommendation[] }[];
  skinRoutine: { morning: RoutineStep[]; evening: RoutineStep[] };
  skincareTips: string[];
}

export interface Recommendation {
  keyIngredient: string;
  explanation: string;
  productType: string;
  /** What to search for. */
  searchParams?: string;
}

export interface RoutineStep {
  product: string;
  instruction: string;
}

export interface SavedAnalysis {
  /** When it was saved, as ISO 8601. */
  date: string;
  result: SkinAnalysisResult;
  /** A small copy of the photo, as a data address: the phone clears the photo itself away. */
  imageUri: string;
  savedProducts?: SavedProducts[];
}

/** What was found for an ingredient when the analysis was saved. */
export interface SavedProducts {
  searchKeyword: string;
  products: FoundProduct[];
}

export type Routes = {
  Home: undefined;
  Loading: undefined;
  "Analysis.Loading": { analysisType: "skin"; imageUri: string };
  "Analysis.Result": { result: SkinAnalysisResult; imageUri: string };
  History: undefined;
  "History.Details": { analysis: SavedAnalysis };
  Search: { query: string };
  "Share.Card": { imageUri: string } & Pick<
    SkinAnalysisResult,
    "skinType" | "generalDescription" | "skinConcerns" | "skincareTips" | "productRecommendations"
  >;
  SharedContent: { publicId: string };
};
