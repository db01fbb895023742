import { useCallback } from "react";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";

interface CollectionTarget {
  rezeId: string;
  collectionId: string;
}

/** Opens one of a store's collections over the current screen. */
export function useNavigateToCollection() {
  const navigation = useTovoNavigation();
  return useCallback(
    ({ rezeId, collectionId }: CollectionTarget) =>
      navigation.push("Store.Collection.Details", { rezeId, collectionId }),
    [navigation],
  );
}
