import { colord } from "colord";
import type { Pixels } from "@/core/lib/decodeThumbhash";
import { frameOf } from "@/platform/imagePicker/frameOf";
import { remembered } from "./mainColors";

export const mainColorOf = (address: string): Promise<string> =>
  remembered(address, async () => {
    const { rgba } = await readPixels(address, 32);
    const [r, g, b] = [0, 1, 2].map((channel) => {
      let [sum, weight] = [0, 0];
      for (let i = 0; i < rgba.length; i += 4) {
        const alpha = rgba[i + 3] ?? 0;
        sum += (rgba[i + channel] ?? 0) * alpha;
        weight += alpha;
      }
      return weight && sum / weight;
    }) as [number, number, number];
    return colord({ r, g, b }).toHex();
  });

/** Other sites' pictures can be read only where their server allows it. */
export async function readPixels(address: string, longestSide: number): Promise<Pixels> {
  const picture = Object.assign(new Image(), { crossOrigin: "anonymous", src: address });
  await picture.decode();
  const { size } = frameOf({ width: picture.naturalWidth, height: picture.naturalHeight }, { longestSide });
  const context = Object.assign(document.createElement("canvas"), size).getContext("2d");
  if (!context) throw new Error("The browser can't draw the picture");
  context.drawImage(picture, 0, 0, size.width, size.height);
  return { ...size, rgba: context.getImageData(0, 0, size.width, size.height).data };
}
