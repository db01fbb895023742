// The ways into minis that the home feed could have: staff look at them before shoppers do.
import { products, type SampleProduct } from "../samples/catalogue.mts";
import { exactly, type Typed } from "../samples/feed/parts.mts";
import { pictureItems } from "./collections.mts";
import { answerMini, miniByHandle, type SampleMini } from "./places.mts";

const LONG_NAME: SampleMini = {
  handle: "every-look-of-the-season",
  name: "Every look of the season, put together by the people who wear it on their way to work",
  partnerName: "The Extraordinary Wardrobe Company of Lower Wrenfield",
};

function wayInto(mini: SampleMini | undefined, owner: object | null, way: Typed) {
  return mini ? [exactly({ ...way, location: "HOME_FEED", mini: answerMini(mini), owner })] : [];
}

const card = (title: string, { images: [image] }: SampleProduct) => ({
  __typename: "MiniDefaultCardEntryPoint",
  title,
  text: "Answer five questions, and see what goes with it.",
  actionText: "Start",
  image,
});

/** Beside one product. */
export function waysOnHome(product: SampleProduct) {
  const owner = { __typename: "DiscoveryProduct", ...product };
  return [
    ...wayInto(miniByHandle("style-quiz"), owner, card(`What goes with ${product.title}?`, product)),
    ...wayInto(miniByHandle("marrowby"), owner, {
      __typename: "MiniImageCollectionV2EntryPoint",
      label: { text: "Seen at home" },
      layout: "CAROUSEL",
      items: pictureItems(product.store.products.slice(0, 5), ({ id }) => `marrowby-${id}`),
    }),
  ];
}

/** All that there are: also those of a category and of nobody, and one of a mini with a long name and no icon. */
export function allWaysOnHome() {
  const [first, ...others] = products.slice(0, 8);
  if (!first) return [];
  const quiz = miniByHandle("style-quiz");
  return [
    ...waysOnHome(first),
    ...wayInto(quiz, { __typename: "ProductTaxonomyNode", id: "1" }, card("Shoes for every day", first)),
    ...wayInto(quiz, null, card("Your style in a minute", first)),
    ...wayInto(LONG_NAME, { __typename: "Reze", ...first.store }, card("Looks", first)),
    ...others.flatMap(waysOnHome),
  ];
}
