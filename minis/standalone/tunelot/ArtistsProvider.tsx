import { createContext, type ReactNode, useCallback, useContext, useMemo, useState } from "react";
import type { Artist } from "./types";

interface Artists {
  /** Those that the signed-in screens work on. */
  artists: Artist[];
  setArtists: (artists: Artist[]) => void;
  /** They are still being gathered. */
  isLoading: boolean;
  setIsLoading: (isLoading: boolean) => void;
  clearArtists: () => void;
}

const ArtistsContext = createContext<Artists | null>(null);

/** Holds the user's artists for as long as the mini is open. */
export function ArtistsProvider({ children }: { children: ReactNode }) {
  const [artists, setArtists] = useState<Artist[]>([]);
  const [isLoading, setIsLoading] = useState(true);
  const clearArtists = useCallback(() => {
    setArtists([]);
    setIsLoading(true);
  }, []);
  const value = useMemo(
    () => ({ artists, setArtists, isLoading, setIsLoading, clearArtists }),
    [artists, isLoading, clearArtists],
  );
  return <ArtistsContext value={value}>{children}</ArtistsContext>;
}

export function useArtists(): Artists {
  const value = useContext(ArtistsContext);
  if (!value) throw new Error("useArtists must be used within an ArtistsProvider");
  return value;
}
