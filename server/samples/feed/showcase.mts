// A feed with one section for everything that a feed can hold, so that each can be looked at. The other feeds show
// them as a shopper meets them.
import type { SampleProduct, SampleStore } from "../catalogue.mts";
import { fixedCashback, moneyOff, shareBack } from "../incentives.mts";
import { picture } from "../pictures.mts";
import { shoppingEvent } from "../shoppingEvent.mts";
import type { Shopper } from "./home.mts";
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
  detailsCard,
  emptyCard,
  eventCard,
  films,
  followButton,
  future,
  futureSection,
  grid,
  header,
  incentiveFooter,
  incentiveUnderlay,
  label,
  lineItemCard,
  link,
  linkFooter,
  logo,
  miniFilms,
  muteButton,
  newsCard,
  overflowButton,
  overlay,
  pagingFooter,
  productCard,
  reviews,
  type SampleSection,
  shelf,
  single,
  storeByProductsCard,
  storeCard,
  storeHeader,
  type Typed,
  textCard,
  textUnderlay,
  tileCard,
  trackerCard,
  variantCard,
  videoSection,
  viewAllCard,
} from "./parts.mts";

export function showcaseSections({ products, stores, conversation }: Shopper): SampleSection[] {
  const shown = products("showcase", 24);
  const sellers = stores("showcase", 12);
  const [product, reduced] = [
    shown[0],
    shown.find(({ compareAtPrice }) => compareAtPrice),
  ] as SampleProduct[];
  const [store, second, third] = sellers as [SampleStore, SampleStore, SampleStore];
  if (!product || !reduced || !third) return [];
  const variants = shown
    .filter(({ variants }) => variants.length > 1)
    .flatMap(({ variants }) => variants.slice(0, 1));
  const variant = variants[0] as (typeof variants)[number];
  const cards = (count: number) => shown.slice(0, count).map((entry) => productCard(entry));
  const shop = link(`Shop ${store.name}`, `store/${store.id}`);

  return [
    ...headers(store, second, third),
    ...footers(store, variant, cards),
    ...underlays(store, cards),
    ...backgrounds(store, second, cards),

    grid("show_grid_3", cards(5), {
      header: header("Three a row, the last one short"),
      itemsPerRow: 3,
      size: "S",
    }),
    grid("show_lines", shown.slice(0, 4).map(lineItemCard), {
      header: header("Rows with lines between"),
      options: ["DIVIDER_LINE"],
      itemsPerRow: 1,
    }),
    grid("show_collapsible", cards(2), {
      header: header("Can be folded away", { subtitle: label("A press on the title") }),
      options: ["COLLAPSIBLE"],
    }),
    grid("show_centred", cards(1), { header: header("In the middle"), options: ["CENTER"], itemsPerRow: 2 }),
    shelf(
      "show_carousel",
      shown.slice(0, 5).map((entry) => productCard(entry)),
      {
        header: header("Carousel"),
        hints: { contentHints: { options: ["CAROUSEL", "SNAP_SCROLL"] } },
        size: "L",
      },
    ),
    videoSection("show_film", cards(4), {
      header: storeHeader(store, { actions: [muteButton()] }),
      subject: aboutStore(store),
      action: films(store, second),
      options: ["ELEVATED", "VIDEO"],
      hints: {
        ...background({ url: "/cdn/lookbook-2.mp4", previewImage: store.cover }),
        contentHints: { options: [], alignment: "END" },
      },
    }),

    ...(["XXS", "XS", "S", "M", "L", "XL"] as const).flatMap((size) => [
      shelf(`show_products_${size}`, cards(5), {
        header: header(`Products ${size}`),
        size,
        itemsInView: { XXS: 4, XS: 3.5, S: 3, M: 2, L: 1, XL: 1 }[size],
      }),
      shelf(
        `show_stores_${size}`,
        sellers.slice(0, 5).map((entry) => storeCard(entry)),
        {
          header: header(`Stores ${size}`),
          size,
          itemsInView: { XXS: 1, XS: 4.5, S: 2.5, M: 1.3, L: 1.3, XL: 1 }[size],
        },
      ),
    ]),
    grid(
      "show_overlays",
      [
        productCard(reduced, {
          options: ["REZE_NAME", "TITLE", "REVIEWS", "PRICE"],
          overlayItems: overlay(["DISCOUNT", "TOP_LEFT"], ["ADD_TO_CART", "BOTTOM_RIGHT"]),
        }),
        productCard(product, {
          options: ["TITLE", "LAST_PURCHASED"],
          lastPurchased: new Date(Date.now() - 40 * 86_400_000).toISOString(),
          overlayItems: overlay(
            ["PRICE", "BOTTOM_LEFT"],
            ["REMOVE", "TOP_RIGHT"],
            ["FAVOURITE", "BOTTOM_RIGHT"],
          ),
        }),
        variantCard(variant, {
          overlayItems: overlay(["AUTOMATIC_DISCOUNT", "TOP_LEFT"], ["ADD_TO_PRODUCT_LIST", "TOP_RIGHT"]),
        }),
        productCard(product, { options: [], overlayItems: [] }),
      ],
      { header: header("What lies on pictures, and under them"), itemsPerRow: 2 },
    ),
    single("show_details", [detailsCard(product)], { header: header("Details"), size: "L" }),
    shelf("show_view_all", [...cards(2), viewAllCard(link("See all", "offers"))], {
      header: header("The last card leads on"),
    }),
    shelf("show_focused", sellers.slice(0, 4).map(storeByProductsCard), {
      header: header("Stores by their products"),
      size: "L",
      itemsInView: 1.2,
    }),
    grid("show_collage", variants.slice(0, 6).map(collageCard), {
      header: header("Collage"),
      subject: aboutList("showcase", "Collage", "Maya"),
      options: ["ELEVATED"],
    }),
    shelf("show_news", [newsCard(store, "News with a picture.", "2h ago")], { itemsInView: 1, size: "L" }),
    single("show_event", [eventCard(shoppingEvent())]),
    single("show_balance", [balanceCard(1234.5)]),
    single("show_tracker", [trackerCard("showcase")]),
    single("show_conversation", conversation ? [conversationCard(conversation)] : []),
    shelf("show_minis", miniCards(), {
      header: header("Minis"),
      size: "S",
      itemsInView: 3,
    }),
    ...["tavrid", "instagram-reze-by-bretlow", "nimbrel", "ebbick"].map((handle) =>
      shelf(
        `show_films_${handle}`,
        shown.slice(0, 6).map((product) => productCard(product)),
        {
          header: header(`Films by ${handle}`),
          action: miniFilms("Watch the films", filmsOfMini(handle)),
          options: ["ELEVATED"],
        },
      ),
    ),
    shelf(
      "show_tiles",
      [
        tileCard("With a picture", "offers", picture("show-tile", "tile", 30, ["gift"], "")),
        tileCard("A much longer label", "offers", picture("show-tile-2", "tile", 200, ["couch"], "")),
      ],
      { header: header("Tiles"), size: "S", itemsInView: 2 },
    ),
    grid(
      "show_announcements",
      [
        announcementCard("show-plain", "Plain announcement", "Without a picture, and with two buttons.", {
          color: "text",
          backgroundColor: "bg-fill-secondary",
          buttons: [
            { text: "Search", icon: "SEARCH", action: link("Search", "search") },
            { text: "Not for me", icon: "NOT_INTERESTED", action: link("Not for me", "offers") },
          ],
        }),
        announcementCard("show-side", "With a small picture", "It stands beside the words.", {
          color: "text",
          backgroundColor: "bg-fill-secondary",
          image: product.images[0],
          dismissible: false,
        }),
      ],
      { itemsPerRow: 1 },
    ),
    single("show_text", [textCard("A plain line of text.")], { header: header("Texts"), size: "L" }),
    single("show_text_elevated", [textCard("Because you looked at lamps", "ELEVATED")], { size: "L" }),
    single("show_empty", [
      emptyCard(
        "Nothing here yet",
        "What you save shows up here.",
        picture("show-empty", "centred", 210, ["gift"], ""),
        link("Start shopping", "offers", { variant: "PRIMARY" }),
      ),
    ]),

    futureSection("show_future_section", cards(1)),
    grid("show_future_card", [...cards(1), future("Card"), ...cards(2).slice(1)], {
      header: header("Around a card that the app doesn't know", { subtitle: future("Subtitle") }),
      subject: future("Subject"),
      action: future("Action"),
      footer: future("Footer"),
      underlay: future("Underlay"),
    }),
    single("show_future_header", [textCard("Under a header that the app doesn't know.")], {
      header: future("Header"),
      action: shop,
      size: "L",
    }),
  ];
}

type Cards = (count: number) => Typed[];

const note = (id: string, text: string, fields: Parameters<typeof single>[2]) =>
  single(`show_${id}`, [textCard(text)], { size: "L", ...fields });

const headers = (store: SampleStore, second: SampleStore, third: SampleStore) => {
  const visit = link(store.name, `store/${store.id}`);
  const withSubtitle = (id: string, subtitle: Typed) =>
    note(`subtitle_${id}`, `Subtitle: ${id}`, {
      header: header(store.name, { logos: [logo(store)], subtitle, primaryAction: visit }),
      subject: aboutStore(store),
    });
  return [
    note("header_long", "A long title that leads somewhere.", {
      header: header("Everything for a long weekend by the sea", { primaryAction: visit }),
    }),
    note("header_badge", "A badge beside the title.", {
      header: header("Your messages", { primaryAction: badge("3 new", visit) }),
    }),
    withSubtitle("text", label("A line of text")),
    withSubtitle("reviews", reviews(store)),
    withSubtitle("countdown", countdownTo(new Date(Date.now() + 9 * 3_600_000))),
    withSubtitle("money off", moneyOff(store)),
    withSubtitle("fixed cash back", fixedCashback(store)),
    withSubtitle("a share back", shareBack(store)),
    note("logos", "Three round logos.", {
      header: header("Loved by your friends", {
        logos: [store, second, third].map((entry) => logo(entry, { size: "S", borderRadius: "CIRCULAR" })),
      }),
    }),
    note("logo_missing", "A logo without a picture, and without hints.", {
      header: header(second.name, {
        logos: [{ ...logo(second, null), image: { fallbackText: second.name } }],
      }),
    }),
    note("header_buttons", "Follow, and more.", {
      header: header(third.name, {
        logos: [logo(third, { size: "L" })],
        actions: [followButton(third), overflowButton("More"), future("Action")],
      }),
      subject: aboutStore(third),
    }),
    note("header_links", "Links, with icons and without.", {
      header: header("Your lists", {
        actions: [
          link("New list", "my-shops", { icon: "PLUS_SIGN" }),
          link("Done", "categories", { icon: "CHECKMARK" }),
          link("Edit", "favorites"),
        ],
      }),
    }),
  ];
};

const footers = (store: SampleStore, variant: Parameters<typeof aboutVariant>[0], cards: Cards) => {
  const visit = (variant?: string) =>
    link(`${variant ?? "Default"} button`, `store/${store.id}`, { variant });
  return [
    ...[undefined, "PRIMARY", "SECONDARY", "TERTIARY"].map((look) =>
      note(`footer_${look}`, "Footer with one button.", { footer: linkFooter(visit(look)) }),
    ),
    ...["OUTLINE", "PRIMARY", "SECONDARY", "TERTIARY", "BORDERLESS"].map((buttonVariant) =>
      grid(`show_paging_${buttonVariant}`, cards(6), {
        header: header(`Pages, ${buttonVariant.toLowerCase()}`),
        footer: pagingFooter("Show more", "Back to the start", {
          buttonVariant,
          ...(buttonVariant === "BORDERLESS" && { options: ["DIVIDER_LINE"], textColor: "TEXT" }),
        }),
        itemsPerRow: 3,
        pageSize: 3,
        size: "S",
      }),
    ),
    ...[moneyOff(store), fixedCashback(store), shareBack(store)].map((incentive, index) =>
      note(`footer_incentive_${index}`, "Footer with cash rewards.", {
        footer: incentiveFooter(incentive, link("Visit", `store/${store.id}`)),
        subject: aboutStore(store),
        options: ["ELEVATED"],
      }),
    ),
    single("show_footer_buttons", [variantCard(variant)], {
      footer: buttonsFooter(addToCart("Add to cart"), addToCartWithUpsell("Add with gift box"), visit()),
      subject: aboutVariant(variant),
      options: ["ELEVATED"],
    }),
    grid(
      "show_footer_cart",
      store.products.slice(0, 3).map((entry) => productCard(entry)),
      {
        header: header("Footer of a cart"),
        footer: cartFooter("Free returns within 30 days", link("Check out", "cart")),
        subject: aboutCart(store),
        options: ["ELEVATED"],
        itemsPerRow: 3,
        size: "S",
      },
    ),
  ];
};

const underlays = (store: SampleStore, cards: Cards) => {
  const visit = link("Visit", `store/${store.id}`);
  const strips: [string, Typed][] = [
    ["money off", incentiveUnderlay(moneyOff(store), visit)],
    ["fixed cash back", incentiveUnderlay(fixedCashback(store), visit)],
    ["a share back", incentiveUnderlay(shareBack(store), visit)],
    ["countdown", countdownUnderlay("Today's prices end in", visit)],
    ["text", textUnderlay("Ships free until Sunday")],
    ["discount", textUnderlay("10% off your first order", { entityType: "DISCOUNT", entityId: "FIRST10" })],
    ["carousel", carouselUnderlay("Free returns for 30 days", "Gift wrapping at most stores")],
  ];
  return strips.map(([name, underlay], index) =>
    shelf(`show_underlay_${index}`, cards(4), {
      header: header(`Underlay: ${name}`),
      subject: aboutStore(store),
      underlay,
      options: ["ELEVATED"],
      itemsInView: 3,
      size: "S",
    }),
  );
};

const backgrounds = (store: SampleStore, second: SampleStore, cards: Cards) => {
  const card = (id: string, options: string[], hints: object, fields: object = {}) =>
    shelf(`show_background_${id}`, cards(4), {
      header: header(`Background: ${id}`, { subtitle: label("With a subtitle") }),
      subject: aboutStore(store),
      options: ["ELEVATED", ...options],
      hints: { ...hints },
      itemsInView: 2,
      ...fields,
    });
  return [
    card("picture", ["IMAGE"], background(store.cover)),
    card("blurred", ["IMAGE", "BLURRED_MEDIA", "REVIEWS"], background(second.cover)),
    card("wordmark", ["IMAGE", "WORDMARK"], {
      ...background(second.cover),
      wordmark: second.wordmark,
      contentHints: { options: [], alignment: "END" },
    }),
    card("film", ["VIDEO"], background({ url: "/cdn/lookbook-1.mp4", previewImage: store.cover })),
    card("dark color", ["BG_COLOR"], { backgroundColorHsl: "hsl(262, 45%, 24%)" }),
    card("light color", [], { backgroundColorHsl: "hsl(28, 60%, 92%)" }),
    ...["EXTRA_SMALL", "EXTRA_SMALL_SURFACE", "SMALL", "MEDIUM", "LARGE"].map((shadowVariant) =>
      note(`shadow_${shadowVariant}`, `Shadow: ${shadowVariant}`, {
        options: ["ELEVATED"],
        hints: { shadowVariant },
      }),
    ),
    ...["EXCLUSIVE_OFFERS", "OFFER_CART_BRANDED_1", "REGULAR_RECOMMENDED_UNBRANDED_1", "SHOPPING_EVENT"].map(
      (cardDecoration) =>
        card(cardDecoration, ["BG_COLOR"], { cardDecoration, backgroundColorHsl: "hsl(210, 50%, 30%)" }),
    ),
  ];
};
