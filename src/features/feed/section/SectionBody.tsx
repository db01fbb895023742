import { ListSection } from "@/features/feed/layouts/ListSection";
import { RezeVideoSection } from "@/features/feed/layouts/RezeVideoSection";
import { ShelfSection } from "@/features/feed/layouts/ShelfSection";
import { SingleSection } from "@/features/feed/layouts/SingleSection";
import type { FeedSection } from "@/features/feed/types";

/** The section's cards. */
export function SectionBody({ section }: { section: FeedSection }) {
  switch (section.__typename) {
    case "ListSection":
      return <ListSection section={section} />;
    case "ShelfSection":
      return <ShelfSection section={section} />;
    case "SingleSection":
      return <SingleSection section={section} />;
    case "RezeVideoSection":
      return <RezeVideoSection section={section} />;
  }
}
