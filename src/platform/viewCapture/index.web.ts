import type { HostInstance } from "react-native";

/** Drawn anew from the page: browsers give no picture of it. */
export async function captureView(view: HostInstance, quality: number): Promise<string> {
  const { default: draw } = await import("html2canvas-pro");
  const canvas = await draw(view as unknown as HTMLElement, { logging: false, scale: 1 });
  const [, picture] = canvas.toDataURL("image/jpeg", quality).split(",");
  if (!picture) throw new Error("The view has no picture");
  return picture;
}
