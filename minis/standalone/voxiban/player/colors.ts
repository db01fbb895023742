import { mainColorOf } from "@app/minis-sdk";
import { colord } from "colord";

export const WHITE = "#ffffff";

export const extractBackgroundColor = (imageUrl: string) => mainColorOf(imageUrl);

export const isColorDark = (color: string) => colord(color).isDark();

/** By a share of the way to white. */
export const lightenColor = (color: string, amount: number) => moveTowards(255, color, amount);

/** By a share of the way to black. */
export const darkenColor = (color: string, amount: number) => moveTowards(0, color, amount);

function moveTowards(end: number, color: string, amount: number) {
  const { r, g, b } = colord(color).toRgb();
  const move = (channel: number) => channel + (end - channel) * amount;
  return colord({ r: move(r), g: move(g), b: move(b) }).toHex();
}
