import "@/app/texts";
import { toFeedSections } from "@/features/feed/sections/toFeedSections";
import type { ServerSection } from "@/features/feed/serverTypes";
import { productCard } from "../productCard";
import { print, timeOf } from "../timeOf";

const CARDS = 10;

/** A feed as the server sends it. */
const answer = (sections: number) =>
  JSON.stringify(
    Array.from({ length: sections }, (_, section) => ({
      __typename: section % 2 ? "ShelfSection" : "ListSection",
      id: `gid://tovoapp/HomeFeed/${section}`,
      metadata: {
        sectionId: `${section}`,
        itemSize: "M",
        itemTypes: ["ProductCard"],
        algorithm: { name: "a", score: 1 },
      },
      displayHints: { options: ["ELEVATED", "IMAGE"], grouped: false, contentHints: { options: [] } },
      header: { __typename: "SectionGeneralHeader", title: `Section ${section}`, actions: [], logos: [] },
      itemsPerRow: 2,
      itemsInView: 2,
      items: {
        nodes: Array.from({ length: CARDS }, (_, card) => productCard(`${section}-${card}`)),
        pageInfo: { hasNextPage: false, endCursor: null },
      },
    })),
  );

test("preparing a feed", async () => {
  const [text, half] = [answer(200), answer(100)];
  const prepare = (sections: ServerSection[]) => toFeedSections(sections);
  const whole = await timeOf(prepare, text);
  print(
    "preparing a feed of 200 sections, against parsing its answer",
    whole / (await timeOf((_, json) => JSON.parse(json), text)),
  );
  print("preparing a feed of 200 sections, against one of 100", whole / (await timeOf(prepare, half)));
});
