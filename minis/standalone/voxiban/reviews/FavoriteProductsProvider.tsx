/*
 * Shares one review generator with the components below the provider, so that they draw on the
 * same kept reviews rather than each starting with none.
 */
import { createContext, type ReactNode, useContext } from "react";
import { useReviewGenerator } from "./useReviewGenerator";

const FavoriteProductsContext = createContext<ReturnType<typeof useReviewGenerator> | null>(null);

/** Keeps finished reviews for as long as the mini is open. */
export const FavoriteProductsProvider = ({ children }: { children: ReactNode }) => (
  <FavoriteProductsContext value={useReviewGenerator()}>{children}</FavoriteProductsContext>
);

export function useFavoriteProductsContext() {
  const value = useContext(FavoriteProductsContext);
  // Null is only the context's default, so it means that no provider stands above the caller.
  if (!value) throw new Error("useFavoriteProductsContext must be used within a FavoriteProductsProvider");
  return value;
}
