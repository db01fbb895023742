import { t } from "@/core/i18n/translator";
import type { ColorOption } from "@/shared/components/forms/ColorDot";
import type { FilterOption } from "../filters/productFilters";

interface ColorChoice extends ColorOption {
  value: unknown;
}

/** A colour with "light" or "dark" can hardly be seen in that theme and has an outline there. */
const COLORS: readonly [name: string, hex: string, outlinedIn?: "light" | "dark"][] = [
  ["Red", "#CE1212"],
  ["Green", "#20C644"],
  ["Blue", "#2062C6"],
  ["Yellow", "#F4C931"],
  ["Beige", "#E9DCAE"],
  ["Black", "#0B0B0C", "dark"],
  ["Pink", "#FFC1EE"],
  ["Purple", "#5F20C6"],
  ["Orange", "#F46031"],
  ["Silver", "#E0E0E0"],
  ["DarkGreen", "#104F1A"],
  ["Brown", "#8A4B00"],
  ["Navy", "#241B8E"],
  ["Bronze", "#6D5501"],
  ["Grey", "#A6A6A6"],
  ["White", "#FFFFFF", "light"],
  ["Gold", "#D4AF37"],
  ["RoseGold", "#CF919A"],
];

const toServerName = (name: string) => name.replace(/(?<=[a-z])(?=[A-Z])/g, "_").toUpperCase();

/** The colours to choose from: the app's own, unless the server lists some. */
export const getColors = (options: readonly FilterOption[] | null | undefined): ColorChoice[] =>
  options
    ? options.map(({ label, value, configuration }) => ({
        label,
        value,
        configuration: {
          hex: configuration?.hex ?? "transparent",
          type: configuration?.type === "light" ? "light" : "dark",
          border: configuration?.border ?? false,
        },
      }))
    : COLORS.map(([name, hex, outlinedIn]) => ({
        label: t(`Filters.Colors.${name}`),
        value: toServerName(name),
        configuration: { hex, type: outlinedIn ?? "dark", border: Boolean(outlinedIn) },
      }));
