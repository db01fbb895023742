// The map's colours, quiet enough for what lies on it.
import type { MapStyleElement } from "react-native-maps";

type Rule = [feature: string, element: string, ...stylers: Record<string, string | number>[]];

const styleOf = (rules: Rule[]): MapStyleElement[] =>
  rules.map(([featureType, elementType, ...stylers]) => ({ featureType, elementType, stylers }));

const visible = { visibility: "on" };
const hidden = { visibility: "off" };
const painted = (color: string, lightness: number): Record<string, string | number>[] => [
  { color },
  { lightness },
];

export const darkMapStyle = styleOf([
  ["all", "labels.text.fill", { saturation: 36 }, ...painted("#ffffff", 40)],
  ["all", "labels.text.stroke", visible, ...painted("#0f1721", 16)],
  ["all", "labels.icon", hidden],
  ["administrative", "geometry.fill", ...painted("#29394d", 20)],
  ["administrative", "geometry.stroke", ...painted("#5a789e", 17), { weight: 1.2 }],
  ["landscape", "geometry", ...painted("#0f1721", 20)],
  ["poi", "geometry", ...painted("#29394d", 21)],
  ["poi.park", "geometry", ...painted("#386a60", 21)],
  ["road.highway", "geometry.fill", ...painted("#384257", 17), visible],
  ["road.highway", "geometry.stroke", ...painted("#0f1721", 29), hidden],
  ["road.arterial", "geometry", ...painted("#29394d", 18), hidden],
  ["road.arterial", "geometry.fill", visible, { color: "#354f6f" }],
  ["road.arterial", "geometry.stroke", visible, { color: "#475a72" }],
  ["road.local", "geometry", ...painted("#29394d", 16), hidden],
  ["road.local", "geometry.fill", visible, { color: "#354f6f" }],
  ["road.local", "geometry.stroke", visible, { color: "#475a72" }],
  ["transit", "geometry", ...painted("#29394d", 19)],
  ["water", "geometry", ...painted("#080b0f", 17)],
]);

export const lightMapStyle = styleOf([
  ["all", "labels.text.fill", { saturation: 36 }, ...painted("#3f454d", 40)],
  ["all", "labels.text.stroke", visible, ...painted("#ffffff", 16)],
  ["all", "labels.icon", hidden],
  ["administrative", "geometry.fill", ...painted("#fefefe", 20)],
  ["administrative", "geometry.stroke", ...painted("#fefefe", 17), { weight: 1.2 }],
  ["landscape", "geometry", ...painted("#f2f3f5", 20)],
  ["poi", "geometry", ...painted("#f5f5f5", 21)],
  ["poi.park", "geometry", ...painted("#c3eaaf", 21)],
  ["road.highway", "geometry.fill", ...painted("#E5E5E5", 17), visible],
  ["road.highway", "geometry.stroke", ...painted("#ffffff", 29), { weight: 0.2 }],
  ["road.arterial", "geometry", ...painted("#ffffff", 18), hidden],
  ["road.local", "geometry", ...painted("#ffffff", 16), hidden],
  ["transit", "geometry", ...painted("#f2f2f2", 19)],
  ["water", "geometry", ...painted("#a0c9f1", 17)],
]);
