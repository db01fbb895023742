import type { HostInstance } from "react-native";
import { captureRef } from "react-native-view-shot";

/** What a view shows at the moment, as a JPEG in Base64. Its quality goes from 0 to 1. */
export const captureView = (view: HostInstance, quality: number): Promise<string> =>
  captureRef(view as never, { format: "jpg", quality, result: "base64" });
