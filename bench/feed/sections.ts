import { writeSync } from "node:fs";
import "@/app/texts";
import { toFeedSections } from "@/features/feed/sections/toFeedSections";
import type { ServerSection } from "@/features/feed/serverTypes";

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

function productCard(id: string) {
  const image = (name: string) => ({
    __typename: "Image",
    url: `https://cdn.example/${id}/${name}.jpg`,
    altText: "A teapot",
    thumbhash: "1QcSHQRnh493V4dIh4eXh1h4kJUI",
    width: 1080,
    height: 1080,
  });
  const price = (amount: string) => ({ __typename: "MoneyV2", amount, currencyCode: "USD" });
  return {
    __typename: "ProductCard",
    displayHints: { options: ["TITLE", "PRICE"], lastPurchased: null },
    overlayItems: [
      { kind: "OFFER", position: "TOP_LEFT" },
      { kind: "FAVOURITE", position: "BOTTOM_RIGHT" },
    ],
    product: {
      __typename: "DiscoveryProduct",
      id,
      title: "Glazed teapot",
      url: `https://store.example/products/${id}`,
      price: price("42.00"),
      originalPrice: price("49.00"),
      images: [image("1"), image("2"), image("3")],
      reze: {
        __typename: "Reze",
        id: `store-${id}`,
        name: "Saffron Shelf",
        visualTheme: { id, logoImage: image("logo") },
      },
      reviewAnalytics: { averageRating: 4.5, count: 120 },
      productLists: [],
    },
  };
}

/** The fastest of many runs, each with a fresh answer: known sections are not prepared again. */
function timeOf(run: (text: string, parsed: ServerSection[]) => unknown, text: string) {
  const times = Array.from({ length: 41 }, () => {
    const parsed = JSON.parse(text);
    const start = process.hrtime.bigint();
    run(text, parsed);
    return Number(process.hrtime.bigint() - start);
  });
  return Math.min(...times);
}

test("preparing a feed", () => {
  const [text, half] = [answer(200), answer(100)];
  const prepare = (_: string, sections: ServerSection[]) => toFeedSections(sections);
  const parse = timeOf((json) => JSON.parse(json), text);
  const whole = timeOf(prepare, text);
  const print = (name: string, ratio: number) => writeSync(1, `${name}: ${ratio.toFixed(2)}\n`);
  print("preparing a feed of 200 sections, against parsing its answer", whole / parse);
  print("preparing a feed of 200 sections, against one of 100", whole / timeOf(prepare, half));
});
