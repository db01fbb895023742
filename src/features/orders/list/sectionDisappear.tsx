import { createContext, type ReactNode, useCallback, useContext, useEffect } from "react";
import { useActions, useConst } from "@/core/state/hooks";
import type { OrdersSection } from "@/features/orders/data/useOrdersListSections";

type SectionKey = OrdersSection["key"];
/** Gives back what undoes it: the server can refuse to remove the item. */
type Listener = () => () => void;

interface SectionDisappear {
  onItemDisappear: (section: SectionKey) => () => void;
  /** Gives back what ends it. */
  subscribeToSectionDisappear: (section: SectionKey, listener: Listener) => () => void;
}

const nothing = () => undefined;

export const SectionDisappearContext = createContext<SectionDisappear>({
  onItemDisappear: () => nothing,
  subscribeToSectionDisappear: () => nothing,
});

interface Props {
  sections: readonly OrdersSection[];
  children: ReactNode;
}

/** Around the list: lets a section's header and footer leave together with its last item, and not after it. */
export function SectionDisappearProvider({ sections, children }: Props) {
  const listeners = useConst(() => new Map<SectionKey, Set<Listener>>());
  useEffect(() => () => listeners.clear(), [listeners]);
  // Stable: a list that grows by a page draws none of its rows anew.
  const { send } = useActions(() => ({
    onItemDisappear(key: SectionKey) {
      if (sections.find((section) => section.key === key)?.data.length !== 1) return nothing;
      const undo = [...(listeners.get(key) ?? [])].map((leave) => leave());
      return () => {
        for (const comeBack of undo) comeBack();
      };
    },
    subscribeToSectionDisappear(key: SectionKey, listener: Listener) {
      const known = listeners.get(key) ?? new Set();
      listeners.set(key, known.add(listener));
      return () => void known.delete(listener);
    },
  }));
  return <SectionDisappearContext value={send}>{children}</SectionDisappearContext>;
}

/** Gives what an item of the section calls as it begins to leave. */
export function useSectionItemDisappear(section: SectionKey) {
  const { onItemDisappear } = useContext(SectionDisappearContext);
  return useCallback(() => onItemDisappear(section), [onItemDisappear, section]);
}

export function useSectionDisappearListener(section: SectionKey, listener: Listener) {
  const { subscribeToSectionDisappear } = useContext(SectionDisappearContext);
  const { send } = useActions(() => ({ listener }));
  useEffect(
    () => subscribeToSectionDisappear(section, send.listener),
    [subscribeToSectionDisappear, section, send],
  );
}
