/*
 * Loads two stored values and the current user's record id into one state object after mounting,
 * and hands back a function that clears the stored ones. Clearing ends with a fresh read, so the
 * view shows what storage then holds.
 */
import { useEffect, useState } from "react";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { useActions } from "@/core/state/hooks";
import { KeychainStorage } from "@/core/storage/KeychainStorage";
import { fetchCurrentUserRecordId } from "@/network/session/syncedAuthStatus";
import type { SyncedUserData } from "./CustomSyncedUserDataItem";

const readText = async (key: string) => {
  // Null becomes undefined, so that a missing value looks like a field that hasn't been loaded.
  const value = await KeychainStorage.updateCache(key, "true");
  return value === null ? undefined : String(value);
};

async function readAll() {
  const [syncedUserEmail, syncedUserRecordId, currentUserRecordId] = await Promise.all([
    readText("syncedUserEmail"),
    readText("syncedUserRecordId"),
    fetchCurrentUserRecordId(),
  ]);
  return { syncedUserEmail, syncedUserRecordId, currentUserRecordId };
}

/** What the owner's iCloud keychain holds of the user. */
export function useSyncedUserData(): SyncedUserData {
  // Empty until the first read ends, so each field can be undefined.
  const [data, setData] = useState<Omit<SyncedUserData, "onClearSyncedUserData">>({});
  const { send } = useActions(() => ({
    load: () => safeFireAndForget(async () => setData(await readAll())),
    onClearSyncedUserData: () =>
      safeFireAndForget(async () => {
        const keys = ["syncedUserEmail", "syncedUserRecordId", "syncedTransferToken"];
        // The removals must end before the read below, or it could still find the old values.
        await Promise.all(keys.map((key) => KeychainStorage.remove(key, "true")));
        setData(await readAll());
      }),
  }));
  useEffect(() => send.load(), [send]);
  return { ...data, onClearSyncedUserData: send.onClearSyncedUserData };
}
