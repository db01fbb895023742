/*
 * Holds one background colour in React state and shares it, with its setter, with everything below
 * the provider.
 */
import { createContext, type ReactNode, useContext, useMemo, useState } from "react";

interface PaletteState {
  /** The colour that the user sees themselves in. */
  backgroundColor: string;
  setBackgroundColor: (color: string) => void;
}

/**
 * Null marks a missing provider, which usePaletteContext turns into an error.
 */
const PaletteContext = createContext<PaletteState | null>(null);

export function PaletteProvider({ children }: { children: ReactNode }) {
  const [backgroundColor, setBackgroundColor] = useState("#ffffff");
  // Keeps the same object until the colour changes, so other renders of the provider don't
  // rerender its readers.
  const state = useMemo(() => ({ backgroundColor, setBackgroundColor }), [backgroundColor]);
  return <PaletteContext value={state}>{children}</PaletteContext>;
}

export function usePaletteContext(): PaletteState {
  const state = useContext(PaletteContext);
  if (!state) throw new Error("usePalette must be used within a PaletteProvider");
  return state;
}
