import { useSheet as useFloatingSheet } from "@app/minis-sdk";
import { useCallback } from "react";
import { sheetLook } from "./Sheet";

type ShowSheet = ReturnType<typeof useFloatingSheet>;

/** Gives the function that opens a sheet. Its content renders once: what changes in it holds its own state. */
export function useSheet(): ShowSheet {
  const showSheet = useFloatingSheet();
  return useCallback((render, options) => showSheet(render, { ...sheetLook, ...options }), [showSheet]);
}
