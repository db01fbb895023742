import type { ObjectName } from "../objects.mts";
import { picture } from "../pictures.mts";
import { miniCard } from "./parts.mts";

const rows: [name: string, hue: number, icon: ObjectName][] = [
  ["Style quiz", 280, "dice"],
  ["Room planner", 34, "couch"],
  ["Plant doctor", 130, "cactus"],
  ["Gift finder", 350, "gift"],
];

export const minis = rows.map(([name, hue, icon], index) => {
  const handle = name.toLowerCase().replace(" ", "-");
  return miniCard(String(index + 1), handle, name, picture(`mini-${handle}`, "logo", hue, [icon], name));
});
