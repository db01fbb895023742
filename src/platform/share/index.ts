import { File, Paths } from "expo-file-system";
import { shareAsync } from "expo-sharing";
import { Platform, Share } from "react-native";
import { dismissed, isPicture, type ShareContent, type Shared } from "./types";

/** Opens the phone's share sheet. */
export async function share({ message, title, url, failOnCancel = false }: ShareContent): Promise<Shared> {
  if (Platform.OS === "android") {
    // Android's sheet takes a text or a file, not both.
    if (url && isPicture(url)) await shareAsync(await fileOf(url), { dialogTitle: title });
    else await Share.share({ message: [message, url].filter(Boolean).join(" "), title });
    return "unknown";
  }
  const content = url ? { url, ...(message && { message }) } : { message: message ?? "" };
  const { action } = await Share.share(content, title ? { subject: title } : undefined);
  if (action !== Share.dismissedAction) return "shared";
  if (failOnCancel) throw dismissed();
  return "dismissed";
}

/** Other apps take files only. */
async function fileOf(url: string) {
  const [, type, data] = /^data:image\/(\w+);base64,(.+)$/is.exec(url) ?? [];
  if (!type || !data) return url;
  const file = new File(Paths.cache, `shared.${type}`);
  await file.write(data, { encoding: "base64" });
  return file.uri;
}
