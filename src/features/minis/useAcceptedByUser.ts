import { useEffect, useState } from "react";
import { bugsnag, safeFireAndForget } from "@/core/crash/bugsnag";
import { keyValueStore } from "@/platform/keyValueStore";
import { ALL_PERMISSIONS } from "./permissions";
import { getPermissionStorageKey, getTermsAndPrivacyPolicyStorageKey } from "./storageKeys";
import type { ResolvedMini } from "./useResolvedMini";

const NONE: readonly string[] = [];

/** What the user has allowed the mini on this phone before. */
export function useAcceptedByUser({ isLoading, isDevelopers, handle, uuid, encodedDevParams }: ResolvedMini) {
  const [approvedPermissions, setApprovedPermissions] = useState(NONE);
  const [hasAcceptedTermsAndPrivacy, setHasAcceptedTermsAndPrivacy] = useState<boolean | null>(null);

  useEffect(() => {
    if (isLoading) return;
    const mini = { handle, uuid, encodedDevParams };
    let isCurrent = true;
    readPermissions(mini).then(
      (permissions) => isCurrent && setApprovedPermissions(permissions),
      bugsnag.warn,
    );
    if (!isDevelopers) {
      keyValueStore.getItem(getTermsAndPrivacyPolicyStorageKey(mini)).then(
        (entry) => isCurrent && setHasAcceptedTermsAndPrivacy(Boolean(entry)),
        (error) => {
          bugsnag.warn(error);
          // The user is asked again. Without an answer nothing would show at all.
          if (isCurrent) setHasAcceptedTermsAndPrivacy(false);
        },
      );
    }
    return () => {
      isCurrent = false;
    };
  }, [isLoading, isDevelopers, handle, uuid, encodedDevParams]);

  return {
    approvedPermissions,
    setApprovedPermissions,
    hasAcceptedTermsAndPrivacy: isDevelopers || hasAcceptedTermsAndPrivacy,
    setHasAcceptedTermsAndPrivacy(hasAccepted: boolean) {
      setHasAcceptedTermsAndPrivacy(hasAccepted);
      const key = getTermsAndPrivacyPolicyStorageKey({ handle, uuid, encodedDevParams });
      safeFireAndForget(() =>
        hasAccepted ? keyValueStore.setItem(key, "accepted") : keyValueStore.removeItem(key),
      );
    },
  };
}

async function readPermissions(mini: Pick<ResolvedMini, "encodedDevParams" | "handle" | "uuid">) {
  const entries = await Promise.all(
    ALL_PERMISSIONS.map((permission) =>
      keyValueStore.getItem(getPermissionStorageKey({ ...mini, permission })),
    ),
  );
  return ALL_PERMISSIONS.filter((_, index) => entries[index] === "granted");
}
