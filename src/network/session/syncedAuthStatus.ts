import { isGrayApp } from "@/core/build";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { KeychainStorage } from "@/core/storage/KeychainStorage";
import { getCloudUserRecordId } from "@/platform/cloudUser";
import { isRealDevice } from "@/platform/device";
import { hasOrderSource, primaryAccountIn } from "./accounts";
import type { AccountIdentityFragment } from "./currentUser.generated";

/** The id of the iCloud account that the phone belongs to, where there is one. Never fails. */
export async function fetchCurrentUserRecordId(): Promise<string | undefined> {
  // Internal builds are not entitled to it on a real phone.
  if (isGrayApp() && isRealDevice) return;
  try {
    return await getCloudUserRecordId();
  } catch {
    // The owner is not signed in to iCloud, or keeps it to themselves.
  }
}

/**
 * Remembers whose app this is in the owner's iCloud keychain, so that their next phone can offer the right
 * address. Called with the accounts of whoever has signed in; nobody waits for it.
 */
export function persistUserAuthStatus(accounts: readonly AccountIdentityFragment[]) {
  if (!hasOrderSource(accounts)) return;
  const account = primaryAccountIn(accounts);
  safeFireAndForget(async () => {
    if (account && "email" in account && account.email) {
      await KeychainStorage.set("syncedUserEmail", account.email, "true");
    }
    const recordId = await fetchCurrentUserRecordId();
    if (recordId) await KeychainStorage.set("syncedUserRecordId", recordId, "true");
  });
}
