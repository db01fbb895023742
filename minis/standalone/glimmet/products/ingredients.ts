import type { Recommendation, SkinAnalysisResult } from "../types";

export interface Ingredient {
  name: string;
  explanation: string;
  /** What the product search is asked for. */
  searchParam: string;
  productType: string;
}

type Recommending = Partial<Pick<SkinAnalysisResult, "productRecommendations">> | null | undefined;

const recommendationsOf = (result: Recommending): Recommendation[] => {
  const groups = result?.productRecommendations;
  return Array.isArray(groups) ? groups.flatMap((group) => group?.recommendations ?? []) : [];
};

/** Each key ingredient once, with what is said of it first. */
export function processIngredientData(result: Recommending): Ingredient[] {
  const ingredients = new Map<string, Ingredient>();
  for (const { keyIngredient, explanation, productType, searchParams } of recommendationsOf(result)) {
    if (ingredients.has(keyIngredient)) continue;
    const searchParam = searchParams || `${keyIngredient} ${productType}`.toLowerCase().trim();
    ingredients.set(keyIngredient, { name: keyIngredient, explanation, searchParam, productType });
  }
  return [...ingredients.values()];
}

/** The first three of them. */
export const extractTopIngredients = (
  productRecommendations: SkinAnalysisResult["productRecommendations"],
): string[] =>
  [...new Set(recommendationsOf({ productRecommendations }).map(({ keyIngredient }) => keyIngredient))]
    .filter(Boolean)
    .slice(0, 3);
