import { useErrorToast } from "@app/minis-sdk";
import { createContext, type ReactNode, useContext, useMemo, useRef, useState } from "react";
import type { Outfit } from "../types";
import { useOutfitService } from "./useOutfitService";

interface SaveResult {
  success: boolean;
  isFirstOutfitForDate: boolean;
  outfitDate: string;
}

/** No operation rejects: the user is told what went wrong, and the list stays as it was. */
interface Outfits {
  /** The oldest day first. */
  outfits: readonly Outfit[];
  /** Also before the first load, which a screen asks for. */
  isLoading: boolean;
  loadOutfits: () => Promise<void>;
  refreshOutfits: () => Promise<void>;
  /** A record with a known id takes the place of the one before. */
  saveOutfit: (outfit: Outfit) => Promise<SaveResult>;
  /** Tells whether it is gone. */
  deleteOutfit: (id: string) => Promise<boolean>;
  refreshOutfitByDate: (date: string) => Promise<readonly Outfit[]>;
  getOutfitsForDate: (date: string) => readonly Outfit[];
}

const OutfitContext = createContext<Outfits | null>(null);

const onDate = (outfits: readonly Outfit[], date: string) => outfits.filter((outfit) => outfit.date === date);

export function OutfitProvider({ children }: { children: ReactNode }) {
  const service = useOutfitService();
  const { showErrorToast } = useErrorToast();
  const [outfits, setOutfits] = useState<readonly Outfit[]>([]);
  const [isLoading, setLoading] = useState(true);
  /** The list as it is before it is drawn. */
  const latest = useRef(outfits);

  const operations = useMemo(() => {
    /** Tells whether there was an answer. */
    async function replaceBy(answer: Promise<readonly Outfit[]>, doing: string) {
      try {
        latest.current = await answer;
        setOutfits(latest.current);
        return true;
      } catch (error) {
        void showErrorToast({ message: `Error ${doing}: ${(error as Error).message}` });
        return false;
      }
    }
    async function load(answer: Promise<readonly Outfit[]>, doing: string) {
      setLoading(true);
      await replaceBy(answer, doing);
      setLoading(false);
    }
    const loadOutfits = () => load(service.loadSavedOutfits(), "loading outfits");

    return {
      loadOutfits,
      refreshOutfits: () => load(service.refreshOutfits(), "refreshing outfits"),
      async saveOutfit(outfit: Outfit) {
        const { date: outfitDate } = outfit;
        const isFirst = !onDate(latest.current, outfitDate).length;
        const success = await replaceBy(service.saveOutfit(outfit), "saving outfit");
        return { success, isFirstOutfitForDate: success && isFirst, outfitDate };
      },
      deleteOutfit: (id: string) => replaceBy(service.deleteOutfit(id), "deleting outfit"),
      async refreshOutfitByDate(date: string) {
        await loadOutfits();
        return onDate(latest.current, date);
      },
    };
  }, [service, showErrorToast]);

  const value = useMemo(
    () => ({
      ...operations,
      outfits,
      isLoading,
      getOutfitsForDate: (date: string) => onDate(outfits, date),
    }),
    [operations, outfits, isLoading],
  );
  return <OutfitContext value={value}>{children}</OutfitContext>;
}

export function useOutfits(): Outfits {
  const value = useContext(OutfitContext);
  if (!value) throw new Error("useOutfits must be used within OutfitProvider");
  return value;
}
