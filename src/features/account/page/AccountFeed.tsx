import type { ReadonlySignal } from "@preact/signals-react";
import { PageType } from "@/core/currentPage/pageType";
import type { FeedContextValue } from "@/features/feed/context/FeedContext";
import { FeedProvider } from "@/features/feed/context/FeedProvider";
import { FeedRow } from "@/features/feed/list/FeedRow";
import type { FeedSection } from "@/features/feed/types";
import { Box } from "@/shared/components/box/Box";

interface Props {
  sections: ReadonlySignal<readonly FeedSection[] | undefined>;
  feedId: FeedContextValue["feedId"];
}

/** What the server has for the account page. The sections reach the screen's edges, past the page's margins. */
export function AccountFeed({ sections, feedId }: Props) {
  const shown = sections.value ?? [];
  if (!shown.length) return null;
  return (
    <FeedProvider pageType={PageType.AccountProfile} feedId={feedId}>
      <Box testID="account-feed" marginHorizontal="-screen-margin">
        {shown.map((section, index) => (
          <FeedRow
            key={section.id}
            section={section}
            sectionPaddingBottomOverride={index === shown.length - 1 ? "space-0" : undefined}
          />
        ))}
      </Box>
    </FeedProvider>
  );
}
