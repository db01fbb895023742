import { useActions } from "@/core/state/hooks";
import { setPersistedState } from "@/core/storage/persistedState";
import { usePersistedState } from "@/core/storage/usePersistedState";

/** By the store's id, the newest first. */
type SearchesByStore = Record<string, readonly string[] | undefined>;

const KEY = "rezeRecentSearches";
const MOST = 10;
const none: SearchesByStore = {};
const noTerms: readonly string[] = [];

/** What the user has searched for in a store. It stays on the phone. */
export function useRezeRecentSearches({ rezeId }: { rezeId: string }) {
  const [byStore, setByStore] = usePersistedState(KEY, { defaultValue: none });
  const { send } = useActions(() => {
    const change = (changed: (terms: readonly string[]) => string[]) =>
      setByStore((known) => ({ ...known, [rezeId]: changed(known?.[rezeId] ?? noTerms) }));
    return {
      /** One that is known already comes first again. */
      addRecentRezeSearch: (term: string) =>
        change((terms) => [term, ...terms.filter((other) => other !== term)].slice(0, MOST)),
      removeRecentRezeSearch: (term: string) => change((terms) => terms.filter((other) => other !== term)),
    };
  });
  return {
    ...send,
    /** Absent until the phone has been asked. */
    rezeRecentSearches: byStore && (byStore[rezeId] ?? noTerms),
  };
}

/** They belong to the user who leaves. */
export const forgetRezeRecentSearches = () => setPersistedState(KEY, null);
