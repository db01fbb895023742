import { usePersistedState } from "@/core/storage/usePersistedState";

const DAY = 86_400_000;

/** Whether the user has put away what would win them back to notifications: for a day all of it, for good what had the key. */
export function useDismissedNotificationWinback() {
  const [dismissed, setDismissed] = usePersistedState("dismissedNotificationWinbackOrderSection", {
    defaultValue: { keys: [] as string[], expiryTime: 0 },
  });
  return {
    /** False while it is still being read. */
    isKnown: !!dismissed,
    isDismissed: (key?: string) =>
      !!dismissed && ((!!key && dismissed.keys.includes(key)) || dismissed.expiryTime > Date.now()),
    dismissForKey: (key?: string) =>
      setDismissed((before) => ({
        keys: [...(before?.keys ?? []), ...(key ? [key] : [])],
        expiryTime: Date.now() + DAY,
      })),
  };
}
