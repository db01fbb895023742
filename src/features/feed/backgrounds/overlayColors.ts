import { colord, extend } from "colord";
import namesPlugin from "colord/plugins/names";

extend([namesPlugin]);

export const DEFAULT_OVERLAY_COLOR = "#00000026";

/** A "#" and six digits, to which an alpha can be added. What is no colour counts as black. */
export function getFormattedHexColor(color: string | null | undefined = DEFAULT_OVERLAY_COLOR) {
  const parsed = colord(color ?? DEFAULT_OVERLAY_COLOR);
  return (parsed.isValid() ? parsed.toHex() : DEFAULT_OVERLAY_COLOR).slice(0, 7);
}
