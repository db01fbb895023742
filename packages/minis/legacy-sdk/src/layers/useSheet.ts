import { type SheetOptions, useSheet as useFloatingSheet } from "@app/minis-sdk";
import { useCallback } from "react";

const look = { gap: "s", headerPadding: "gutter" } as const satisfies SheetOptions;

type ShowSheet = ReturnType<typeof useFloatingSheet>;

/** Gives the function that opens a sheet. Its content renders once: what changes in it holds its own state. */
export function useSheet(): ShowSheet {
  const showSheet = useFloatingSheet();
  return useCallback((render, options) => showSheet(render, { ...look, ...options }), [showSheet]);
}
