// The home feed: a handful of sections put together by hand, then one for each store.
import type { Conversation } from "../../conversations.mts";
import { type SampleProduct, type SampleStore, type SampleVariant, stores } from "../catalogue.mts";
import { calmHome } from "../collection.mts";
import { hexOf, mix, type Rgb, rgbFromHex } from "../colors.mts";
import { moneyOff } from "../incentives.mts";
import type { Category } from "../kinds.mts";
import { picture } from "../pictures.mts";
import { numberFrom } from "../seeded.mts";
import { shoppingEvent } from "../shoppingEvent.mts";
import { filmsOfMini, miniCards } from "./minis.mts";
import {
  aboutCart,
  aboutList,
  aboutStore,
  aboutVariant,
  addToCart,
  addToCartWithUpsell,
  announcementCard,
  background,
  badge,
  balanceCard,
  buttonsFooter,
  carouselUnderlay,
  cartFooter,
  collageCard,
  conversationCard,
  countdownTo,
  countdownUnderlay,
  eventCard,
  films,
  grid,
  header,
  incentiveUnderlay,
  label,
  link,
  linkFooter,
  logo,
  miniFilms,
  muteButton,
  newsCard,
  overlay,
  pagingFooter,
  productCard,
  type SampleSection,
  shelf,
  single,
  storeByProductsCard,
  storeCard,
  storeHeader,
  textCard,
  textUnderlay,
  tileCard,
  variantCard,
  videoSection,
  viewAllCard,
} from "./parts.mts";

/** What of the feed depends on who asks. */
export interface Shopper {
  isGuest: boolean;
  hasMailbox: boolean;
  /** In dollars. Only known shoppers have a balance. */
  cash?: number;
  /** In an order of the seed's own. */
  products: (seed: string, count: number, from?: Category[]) => SampleProduct[];
  stores: (seed: string, count: number, from?: Category[]) => SampleStore[];
  followedStores: SampleStore[];
  viewedProducts: SampleProduct[];
  /** The one that was changed last. */
  cart?: { id: string; store: SampleStore; variants: SampleVariant[] };
  /** The last one with the agent. */
  conversation?: Conversation;
}

const store = (name: string) => stores.find((entry) => entry.name === name) as SampleStore;

const variantOf = ({ variants }: SampleProduct) => variants[0] as SampleVariant;

/** The app knows this one by its id. */
export const connectCard = announcementCard(
  "connect_gmail_or_outlook",
  "Orders from elsewhere?",
  "Connect your mailbox, and they come by themselves.",
  {
    backgroundImage: picture("mailbox", "banner", 205, ["gift", "dove"], "Mailbox"),
    backgroundColor: "bg-brand",
    buttons: [{ text: "Connect", icon: null, action: link("Connect", "connect_account/gmail_or_outlook") }],
    action: link("Connect", "connect_account/gmail_or_outlook"),
  },
);

const NIGHT: Rgb = [0.07, 0.05, 0.12];

/** A card over the store's cover picture, with white text. */
const coverLook = ({ cover, wordmark }: SampleStore) => ({
  options: ["ELEVATED", "IMAGE"],
  hints: {
    ...background(cover),
    // Leaves the picture free above them.
    contentHints: { options: [], alignment: "END" },
    dominantCoverColor: hexOf(mix(rgbFromHex(cover.dominantColor), NIGHT, 0.5)),
    wordmark,
  },
});

const categoryTiles: [name: string, hue: number, shown: Parameters<typeof picture>[3]][] = [
  ["Clothing", 24, ["dress"]],
  ["Shoes", 204, ["sneaker"]],
  ["Beauty", 344, ["lipstick"]],
  ["Home", 42, ["couch"]],
  ["Plants", 120, ["plant"]],
  ["Kitchen", 16, ["teapot"]],
  ["Outdoors", 190, ["tent"]],
  ["Toys", 258, ["teddy"]],
];

export function homeSections(shopper: Shopper): SampleSection[] {
  const { products, followedStores, viewedProducts } = shopper;
  const [boutique, nursery, shoemaker, jeweller, kitchen] = [
    store("Ottilie & Wrenfield"),
    store("Fernhollow Nursery"),
    store("Skipstone Footwear"),
    store("Lune and Lark"),
    store("Copper Quince"),
  ] as const;
  const shown = new Set([boutique, nursery, shoemaker, jeweller, kitchen]);
  const shoe = shoemaker.products[0] as SampleProduct;
  const tomorrow = new Date(Date.now() + 20 * 3_600_000);

  return [
    shelf(
      "followed_shops",
      followedStores.map((entry) => storeCard(entry)),
      {
        header: header("Stores you follow", { primaryAction: link("See all", "my-shops") }),
        size: "XS",
        itemsInView: 4.5,
      },
    ),
    shelf(
      "picked_for_you",
      products("picked", 10).map((product) => productCard(product)),
      { header: header("Picked for you", { subtitle: label("Fresh finds, every day") }), itemsInView: 2 },
    ),
    single("event", [eventCard(shoppingEvent())]),
    shelf(
      "store_boutique",
      boutique.products.map((product) => productCard(product, { options: ["PRICE"] })),
      {
        ...coverLook(boutique),
        header: storeHeader(boutique),
        subject: aboutStore(boutique),
        action: link(`Shop ${boutique.name}`, `store/${boutique.id}`),
        underlay: incentiveUnderlay(moneyOff(boutique), link("See the offer", `store/${boutique.id}`)),
        itemsInView: 1.3,
      },
    ),
    grid(
      "trending",
      products("trending", 12, ["Shoes", "Bags & travel", "Home", "Electronics"]).map((product) =>
        productCard(product, { options: ["TITLE", "PRICE", "REVIEWS"] }),
      ),
      {
        header: header("Trending now"),
        footer: pagingFooter("Show more", "Back to the start"),
        itemsPerRow: 2,
        pageSize: 4,
      },
    ),
    grid(
      "announcements/1",
      [
        announcementCard("rewards", "Shop. Earn. Repeat.", "Every order brings cash for the next one.", {
          backgroundImage: picture("rewards", "banner", 262, ["gift", "balloon", "gem"], "Rewards"),
          backgroundColor: "bg-brand",
          buttons: [{ text: "See how", icon: null, action: link("See how", "offers") }],
          action: link("See how", "offers"),
        }),
        ...(shopper.isGuest || shopper.hasMailbox ? [] : [connectCard]),
      ],
      { itemsPerRow: 1 },
    ),
    shelf(
      "categories",
      categoryTiles.map(([name, hue, shown]) =>
        tileCard(
          name,
          `search?searchTerm=${name.toLowerCase()}`,
          picture(`tile-${name}`, "tile", hue, shown, name),
        ),
      ),
      {
        header: header("Browse", { primaryAction: link("All categories", "categories") }),
        size: "S",
        itemsInView: 3,
      },
    ),
    videoSection(
      "film",
      shoemaker.products.slice(0, 5).map((product) => productCard(product)),
      {
        header: storeHeader(shoemaker, {
          subtitle: label("Light shoes, heavy days"),
          actions: [muteButton()],
        }),
        subject: aboutStore(shoemaker),
        action: films(shoemaker, boutique, jeweller),
        options: ["ELEVATED", "VIDEO"],
        hints: {
          ...background({ url: "/cdn/lookbook-1.mp4", previewImage: shoemaker.cover }),
          overlayColor: "#00000066",
          contentHints: { options: [], alignment: "END" },
        },
      },
    ),
    shelf(
      "recently_viewed",
      viewedProducts.map((product) =>
        productCard(product, {
          overlayItems: overlay(["REMOVE", "TOP_RIGHT"]),
        }),
      ),
      {
        header: header("Recently viewed", {
          primaryAction: link(
            "See all",
            `shopping_feed_product_list/${encodeURIComponent("gid://tovoapp/HomeFeed/recently_viewed")}`,
          ),
        }),
        size: "S",
        itemsInView: 3,
      },
    ),
    shelf("stores_to_discover", shopper.stores("discover", 6).map(storeByProductsCard), {
      header: header("Small stores, big ideas"),
      hints: { contentHints: { options: ["CAROUSEL", "SNAP_SCROLL"] } },
      size: "L",
    }),
    ...unfinished(shopper),
    shelf(
      "deals",
      products("deals", 30)
        .filter(({ compareAtPrice }) => compareAtPrice)
        .slice(0, 8)
        .map((product) => productCard(product)),
      {
        header: header("Going soon", { subtitle: countdownTo(tomorrow) }),
        footer: linkFooter(link("All deals", "offers")),
        underlay: countdownUnderlay("Today's prices end in", link("See the deals", "offers")),
        options: ["ELEVATED"],
        itemsInView: 2,
      },
    ),
    grid(
      "collage",
      calmHome.products.slice(0, 6).map((product) => collageCard(variantOf(product))),
      {
        header: header(calmHome.name, { subtitle: label("A collection by Noor") }),
        subject: aboutList(calmHome.publicId, calmHome.name, "Noor"),
        action: link(calmHome.name, `collections/${calmHome.publicId}`),
        options: ["ELEVATED"],
      },
    ),
    shelf(
      "news",
      [
        newsCard(nursery, "The olive trees are back, and they brought friends.", "2h ago"),
        newsCard(jeweller, "Three new rings, each one of fifty.", "1d ago"),
        newsCard(kitchen, "Cast iron week: free seasoning kit with every skillet.", "3d ago"),
      ],
      { header: header("New from stores"), itemsInView: 1, size: "L" },
    ),
    single("featured_variant", [variantCard(variantOf(shoe))], {
      header: storeHeader(shoemaker, { subtitle: label("Back in your size") }),
      footer: buttonsFooter(addToCart("Add to cart"), addToCartWithUpsell("Add with gift box")),
      subject: aboutVariant(variantOf(shoe)),
      options: ["ELEVATED", "CENTER"],
    }),
    ...(shopper.cash ? [single("balance", [balanceCard(shopper.cash)])] : []),
    shelf("minis", miniCards(), {
      header: header("Try something new"),
      size: "S",
      itemsInView: 3,
    }),
    shelf(
      "films",
      products("in films", 5).map((product) => productCard(product)),
      {
        header: header("In motion"),
        action: miniFilms("Watch the films", filmsOfMini("tavrid")),
        options: ["ELEVATED"],
      },
    ),
    shelf(
      "under_50",
      [
        ...products("under 50", 40)
          .filter(({ price }) => Number(price.amount) < 50)
          .slice(0, 9)
          .map((product) => productCard(product)),
        viewAllCard(link("See all", "search?searchTerm=gifts")),
      ],
      {
        header: header("Little joys under $50"),
        underlay: carouselUnderlay("Free returns for 30 days", "Gift wrapping at most stores"),
        options: ["ELEVATED"],
        itemsInView: 2,
      },
    ),
    single(
      "thought",
      [textCard("Most of what you see here is made to be repaired. Ask the store that made it.")],
      {
        header: header("Did you know?"),
        underlay: textUnderlay("10% off your first repair", { entityType: "DISCOUNT", entityId: "REPAIR10" }),
        options: ["ELEVATED"],
        size: "L",
      },
    ),
    ...shopper
      .stores("endless", stores.length)
      .filter((entry) => !shown.has(entry))
      .map(storeSection),
  ];
}

/** What a shopper has left open: a cart, and a talk with the agent. */
function unfinished({ cart, conversation }: Shopper): SampleSection[] {
  const left = cart && [
    grid(
      "cart",
      cart.variants.slice(0, 3).map((variant) => variantCard(variant, { overlayItems: [] })),
      {
        header: header("Still in your cart", {
          logos: [logo(cart.store)],
          subtitle: label(cart.store.name),
          primaryAction: badge(String(cart.variants.length), link("Open the cart", "cart")),
        }),
        footer: cartFooter("Free returns within 30 days", link("Check out", "cart")),
        subject: aboutCart(cart.store, cart.id),
        options: ["ELEVATED", "BG_COLOR"],
        hints: { backgroundColorHsl: "hsl(28, 60%, 92%)" },
        itemsPerRow: 3,
        size: "S",
      },
    ),
  ];
  if (!conversation) return left ?? [];
  return [
    ...(left ?? []),
    single("conversation", [conversationCard(conversation)], {
      header: header("Pick up where you left off"),
      swipeableActions: { leftActions: [], rightActions: ["THREAD_DELETE"] },
    }),
  ];
}

function storeSection(entry: SampleStore, index: number): SampleSection {
  const cards = entry.products.map((product) => productCard(product));
  const shared = { header: storeHeader(entry), subject: aboutStore(entry) };
  const action = link(`Shop ${entry.name}`, `store/${entry.id}`);
  const id = `store_${entry.id}`;
  if (index % 3 === 0) return shelf(id, cards, { ...shared, ...coverLook(entry), action, itemsInView: 1.3 });
  if (index % 3 === 1)
    return shelf(id, cards, { ...shared, itemsInView: numberFrom(id) % 2 ? 2 : 3, size: "S" });
  return grid(id, cards.slice(0, 4), { ...shared, itemsPerRow: 2 });
}
