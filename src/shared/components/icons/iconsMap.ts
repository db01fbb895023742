import { mapValues } from "es-toolkit/object/mapValues";
import { drawingOf } from "./drawingOf";
import { drawings } from "./drawings";
import { handDrawn } from "./handDrawn";
import { GoogleColoredLogo } from "./logos";
import type { IconDrawing, IconName } from "./types";

/** Every icon by its name. A name from outside is drawn only when it is a key of this table. */
export const iconsMap: { readonly [Name in IconName]: IconDrawing } = {
  ...mapValues(drawings, (shapes) => drawingOf({ shapes })),
  ...mapValues(handDrawn, drawingOf),
  "google-logo-colored": GoogleColoredLogo,
};
