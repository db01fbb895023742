import { FeatureFlag } from "@/core/flags/ids";
import { useFeatureFlag } from "@/core/flags/useFeatureFlag";

/** Whether people who are not verified yet see rewards too. */
export const useGuestOffers = () => useFeatureFlag(FeatureFlag.GuestOffers, { valueIfUninitialized: false });
