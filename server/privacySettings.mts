// What users allow to be done with what is known of them.
import type { User } from "./sessions.mts";
import { userState } from "./state.mts";

export const privacyOf = userState("privacySettings", (_: User) => ({
  dataSharingOptOut: false,
  isActivitySynced: true,
}));

export function answerPrivacy(user: User) {
  const { dataSharingOptOut, isActivitySynced } = privacyOf(user);
  // Of a guest no store knows anything.
  const shoppingActivitySync = user.email ? (isActivitySynced ? "ENABLED" : "DISABLED") : null;
  return { dataSharingOptOut, shoppingActivitySync };
}
