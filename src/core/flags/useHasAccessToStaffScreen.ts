import { isPublicFacingApp } from "@/core/build";
import { FeatureFlag } from "./ids";
import { useFeatureFlag } from "./useFeatureFlag";

/** Whether what is meant for staff may open: for staff themselves, and in every build that the public has not. */
export function useHasAccessToStaffScreen() {
  const isStaff = useFeatureFlag(FeatureFlag.InternalTools, { valueIfUninitialized: false });
  return isStaff || !isPublicFacingApp();
}
