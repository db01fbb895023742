import { useCallback } from "react";
import { t } from "@/core/i18n/translator";
import { useAuthentication } from "@/network/session/authentication";
import { useIdentityWithAvatar } from "@/network/session/useIdentityWithAvatar";
import type { Members } from "./CollaboratorAvatars";

/** Gives whose initial stands for a person. Users without a name have the one that they know from their account. */
export function useAvatarName() {
  const myPublicId = useAuthentication().userPublicId.value;
  const myInitial = useIdentityWithAvatar({ fetchPolicy: "cache-first" }).identity?.initial;
  return useCallback(
    (profile: Members[number]["userProfile"]) =>
      profile?.displayName ||
      (profile?.id === myPublicId && myInitial) ||
      t("ProductLists.CollaboratorsSheet.AwaitingProfileLabel"),
    [myPublicId, myInitial],
  );
}
