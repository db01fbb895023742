import type { RefObject } from "react";
import type { HostInstance } from "react-native";

/** The browser keeps a picture of it among the downloads. */
export async function shareViewAsDocument(view: RefObject<HostInstance | null>, name: string): Promise<void> {
  const element = view.current as unknown as HTMLElement | null;
  if (!element) throw new Error("There is nothing to capture");
  const { default: draw } = await import("html2canvas-pro");
  const canvas = await draw(element, { useCORS: true, backgroundColor: "#ffffff", logging: false });
  const link = document.createElement("a");
  link.href = canvas.toDataURL("image/png");
  link.download = `${name}.png`;
  link.click();
}
