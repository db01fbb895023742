import { colord } from "colord";
import { File } from "expo-file-system";
import { Image } from "expo-image";
import { ImageManipulator, SaveFormat } from "expo-image-manipulator";
import { averageColorOf, type Pixels } from "@/core/lib/decodeThumbhash";
import { frameOf } from "@/platform/imagePicker/frameOf";
import { decodePng } from "./decodePng";
import { remembered } from "./mainColors";

/** The average colour of a picture, as `#rrggbb`. Fails when there is no picture. */
export const mainColorOf = (address: string): Promise<string> =>
  remembered(address, async () =>
    colord(averageColorOf(await Image.generateThumbhashAsync(address))).toHex(),
  );

/** A picture's pixels, at most so many on its longest side. Fails when there is no picture. */
export async function readPixels(address: string, longestSide: number): Promise<Pixels> {
  const loaded = await Image.loadAsync({ uri: address }, { maxWidth: longestSide, maxHeight: longestSide });
  const { size } = frameOf(loaded, { longestSide });
  const picture = await ImageManipulator.manipulate(loaded).resize(size).renderAsync();
  const file = new File((await picture.saveAsync({ format: SaveFormat.PNG })).uri);
  try {
    return decodePng(await file.bytes());
  } finally {
    file.delete();
  }
}
