import { Platform, Share } from "react-native";

/** How sharing ended. Android does not tell: the sheet may still be open, and the user comes back to the app. */
export type Shared = "closed" | "unknown";

/** Opens the phone's share sheet with a link. */
export async function shareLink(url: string): Promise<Shared> {
  if (Platform.OS === "android") {
    await Share.share({ message: url });
    return "unknown";
  }
  await Share.share({ url });
  return "closed";
}
