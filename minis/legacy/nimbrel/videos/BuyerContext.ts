import type { useBuyerAttributes } from "@app/minis-legacy-sdk";
import { createContext, useContext } from "react";
import { extractIdFromCorvaneGid } from "./records";

type BuyerAttributes = ReturnType<typeof useBuyerAttributes>;

/** Asked for once: whoever asked anew for each film would have none until the answer is there. */
export const BuyerContext = createContext<BuyerAttributes>({
  loading: true,
  genderAffinity: undefined,
  categoryAffinities: undefined,
});

export const useBuyer = () => useContext(BuyerContext);

/** As the partner takes them. */
export const formatBuyerAttributes = ({
  genderAffinity,
  categoryAffinities,
}: Partial<Omit<BuyerAttributes, "loading">>) => ({
  categoryAffinities: categoryAffinities?.map(({ productTaxonomyId, affinityScore }) => ({
    score: affinityScore,
    id: extractIdFromCorvaneGid(productTaxonomyId),
  })),
  genderAffinity: { gender: genderAffinity?.gender, score: genderAffinity?.affinityScore },
});
