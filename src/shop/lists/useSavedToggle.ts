import { useState } from "react";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { useOnValueChange } from "@/core/state/hooks";
import { AddRemoveFavoriteError, VariantHasExistingFavoriteOperation } from "./favorites";

/**
 * For a button that saves a product and takes it out again. It shows what the user wants before the server has
 * answered, and takes that back when nothing came of it.
 */
export function useSavedToggle(isSaved: boolean, change: (isWanted: boolean) => Promise<unknown>) {
  const [looksSaved, setLooksSaved] = useState(isSaved);
  useOnValueChange(isSaved, setLooksSaved);

  const toggle = async () => {
    setLooksSaved(!looksSaved);
    const answer = await change(!looksSaved);
    if (answer === AddRemoveFavoriteError || answer === VariantHasExistingFavoriteOperation) {
      setLooksSaved(looksSaved);
    }
  };
  return { looksSaved, toggle: () => safeFireAndForget(toggle) };
}
