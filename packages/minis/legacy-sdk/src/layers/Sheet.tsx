import { Sheet as FloatingSheet, type SheetOptions } from "@app/minis-sdk";
import type { ComponentProps } from "react";

export const sheetLook = { gap: "s", headerPadding: "gutter" } as const satisfies SheetOptions;

/** The card that `useSheet` opens, for minis that show it with `useModalV2`. */
export const Sheet = (props: ComponentProps<typeof FloatingSheet>) => (
  <FloatingSheet {...sheetLook} {...props} />
);
