import { useState } from "react";
import { getPersistedState, setPersistedState } from "@/core/storage/persistedState";
import { usePersistedState } from "@/core/storage/usePersistedState";
import type { UserOnboardingStepCompleteMutation } from "./onboardingStepComplete.generated";

// Texts and addresses of pictures that the server sends for a step, by name. Its screens show them instead of their own.

const KEY = "onboardingAssets";
type Assets = { [name: string]: string };
type SentAssets = NonNullable<UserOnboardingStepCompleteMutation["userOnboardingStepComplete"]>["assets"];

/** They take the place of all those before. */
export function storeOnboardingAssets(sent?: SentAssets) {
  const assets: Assets = {};
  for (const asset of sent ?? []) {
    if (asset.__typename === "StepAssetObject" && asset.name && asset.value) assets[asset.name] = asset.value;
  }
  setPersistedState(KEY, assets);
}

export const getOnboardingAsset = async (name: string) => (await getPersistedState<Assets>(KEY))?.[name];

/** A screen keeps what it has found: the next step's assets come before that step's screen. */
export function useOnboardingAsset(name?: string) {
  const [assets] = usePersistedState<Assets>(KEY);
  const [kept, setKept] = useState<string>();
  const found = kept ?? (name ? assets?.[name] : undefined);
  if (found !== kept) setKept(found);
  return found;
}
