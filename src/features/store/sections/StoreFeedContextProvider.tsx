import type { ReactNode } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { useConst } from "@/core/state/hooks";
import { FeedContextProvider } from "@/features/feed/legacy/FeedContext";
import { useStoreScreenContext } from "@/features/store/page/context";
import { FeedSectionItemReporter } from "./FeedSectionItemReporter";

/** Lets the sections of a store's page report what is in them. */
export function StoreFeedContextProvider({ children }: { children: ReactNode }) {
  const { rezeId } = useStoreScreenContext();
  const page = useConst(() => ({ pageType: PageType.Store, pageValue: rezeId }));
  const itemReporter = useConst(() => new FeedSectionItemReporter(page));
  return (
    <FeedContextProvider {...page} itemReporter={itemReporter}>
      {children}
    </FeedContextProvider>
  );
}
