import type { HostInstance } from "react-native";
import type { PictureOptions } from "./types";

/** Drawn anew from the page: browsers give no picture of it. */
async function draw(element: HTMLElement, scale: number, type: string, quality: number) {
  const { default: html2canvas } = await import("html2canvas-pro");
  // A JPEG would have black where nothing is drawn.
  const backgroundColor = type === "image/png" ? null : "#ffffff";
  const canvas = await html2canvas(element, { logging: false, scale, useCORS: true, backgroundColor });
  return canvas.toDataURL(type, quality);
}

export async function captureView(view: HostInstance, quality: number): Promise<string> {
  const [, picture] = (await draw(view as unknown as HTMLElement, 1, "image/jpeg", quality)).split(",");
  if (!picture) throw new Error("The view has no picture");
  return picture;
}

export const capturePicture = (
  view: HostInstance | undefined,
  { format = "png", quality = 1, scale = devicePixelRatio }: PictureOptions = {},
): Promise<string> =>
  draw(
    (view as unknown as HTMLElement) ?? document.body,
    scale,
    format === "jpg" ? "image/jpeg" : "image/png",
    quality,
  );
