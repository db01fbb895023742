import * as Clipboard from "expo-clipboard";

/** A browser asks its user, or refuses, whenever a page looks. So only where that is settled is there anything. */
async function getText() {
  try {
    const { state } = await navigator.permissions.query({ name: "clipboard-read" as PermissionName });
    return state === "granted" ? await navigator.clipboard.readText() : "";
  } catch {
    // Some browsers don't know the permission, and none gives anything to a page that isn't in front.
    return "";
  }
}

export const clipboard = {
  hasText: async () => Boolean(await getText()),
  getText,
  setText: async (text: string): Promise<void> => {
    await Clipboard.setStringAsync(text);
  },
};
