import type { ReactNode } from "react";
import { ProductActionsContext, useProductActions } from "@/features/feed/actions/productActions";
import { FeedContext, useFeed } from "@/features/feed/context/FeedContext";
import { FeedSectionContext, useFeedSectionContext } from "@/features/feed/context/sectionContext";
import { FeedContext as LegacyFeedContext, useFeedContext } from "@/features/feed/legacy/FeedContext";
import {
  FeedSectionContext as LegacySectionContext,
  useFeedSectionContext as useLegacySection,
} from "@/features/feed/legacy/sectionContext";

/** Gives a function that puts a card back into its feed and section, for when it is drawn outside them. */
export function useCardContexts() {
  const feed = useFeed();
  const section = useFeedSectionContext();
  const legacyFeed = useFeedContext();
  const legacySection = useLegacySection();
  const productActions = useProductActions();

  return (card: ReactNode) => (
    <FeedContext value={feed}>
      <FeedSectionContext value={section}>
        <LegacyFeedContext value={legacyFeed}>
          <LegacySectionContext value={legacySection}>
            <ProductActionsContext value={productActions}>{card}</ProductActionsContext>
          </LegacySectionContext>
        </LegacyFeedContext>
      </FeedSectionContext>
    </FeedContext>
  );
}
