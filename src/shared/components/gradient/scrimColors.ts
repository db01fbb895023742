import { colord } from "colord";

/** Each from top to bottom. */
const presets = {
  TopToBottom: ["rgba(0,0,0,0.75)", "rgba(0,0,0,0)", "rgba(0,0,0,0)"],
  BottomToTop: ["rgba(0,0,0,0)", "rgba(0,0,0,0)", "rgba(0,0,0,0.75)"],
  MediaBackground: ["rgba(0,0,0,0.14)", "rgba(0,0,0,0.75)"],
} as const;

export type ScrimPreset = keyof typeof presets;
export type ScrimColors = readonly (string | null | undefined)[];

/** Black, as transparent as the merchant's colours are; the preset where one of them is missing or no colour. */
export function convertHexToRGBA(fallback: ScrimPreset, colors?: ScrimColors): readonly string[] {
  const read = colors?.map((color) => colord(color ?? ""));
  if (!read?.every((color) => color.isValid())) return presets[fallback];
  return read.map((color) => `rgba(0,0,0,${Math.round(color.alpha() * 100) / 100})`);
}
