import { Dimensions, type HostInstance, PixelRatio, Platform } from "react-native";
import { captureRef, captureScreen } from "react-native-view-shot";
import type { PictureOptions } from "./types";

/** What a view shows at the moment, as a JPEG in Base64. Its quality goes from 0 to 1. */
export const captureView = (view: HostInstance, quality: number): Promise<string> =>
  captureRef(view as never, { format: "jpg", quality, result: "base64" });

/** The same as a file, or the whole screen without a view. Gives the file's address. */
export async function capturePicture(
  view: HostInstance | undefined,
  { format = "png", quality = 1, scale }: PictureOptions = {},
): Promise<string> {
  const size = scale && scaled(view ? await sizeOf(view) : Dimensions.get("screen"), scale);
  const options = { format, quality, result: "tmpfile", ...size } as const;
  const path = await (view ? captureRef(view as never, options) : captureScreen(options));
  return path.startsWith("/") ? `file://${path}` : path;
}

interface Size {
  width: number;
  height: number;
}

const sizeOf = (view: HostInstance) =>
  new Promise<Size>((resolve) => view.measure((_x, _y, width, height) => resolve({ width, height })));

/** Android counts in pixels, iPhones in points. */
function scaled({ width, height }: Size, scale: number): Size {
  const unit = Platform.OS === "ios" ? PixelRatio.get() : 1;
  return { width: Math.round(width * scale) / unit, height: Math.round(height * scale) / unit };
}
