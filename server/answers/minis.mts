import type { MiniEntryPointLocationEnum, MiniScopeEnum } from "@app/schema";
import { bundleOf } from "../minis/bundles.mts";
import { allMinis, answerMini, blocksOn, miniByHandle, type Page, waysInto } from "../minis/places.mts";
import { miniChoicesOf, type Subscription } from "../minis/users.mts";
import { allWaysOnHome, waysOnHome } from "../minis/waysOnHome.mts";
import { contentByPublicId } from "../minisContent.mts";
import { orderByCorvaneId, orderById, ordersOf, storeOf } from "../orders.mts";
import { type Paging, page } from "../page.mts";
import { productById, products, storeByCorvaneId, storeById, stores } from "../samples/catalogue.mts";
import type { Answers } from "../schema.mts";
import type { User } from "../sessions.mts";
import { addressOf, createUpload } from "../uploads.mts";

const answers: Answers = {
  Query: {
    mini: (_, { handle }: { handle: string }) => {
      const mini = miniByHandle(handle);
      return mini ? answerMini(mini) : null;
    },
    minisStandaloneMinis: (_, { first, after }: Paging) =>
      page(
        allMinis()
          .filter(({ isListed }) => isListed)
          .map(answerMini),
        first,
        after,
      ),
    /** What nobody has made here is a sample of one mini. */
    minisContent: (_, { identifiers }: { identifiers: { publicId: string }[] }) =>
      identifiers.map(({ publicId }) => {
        const mini = miniByHandle(contentByPublicId(publicId)?.mini ?? "prismora");
        return { id: publicId, publicId, status: "READY", mini: mini ? answerMini(mini) : null };
      }),

    minisExtensions: (_, { entityId, targets }: { entityId: string; targets: string[] }, { user }) =>
      blocksOn(pageOf(user, entityId), targets),
    minisExtensionsV2(_, { entityId, targets, developmentParams }: DevelopmentBlocks, { user }) {
      const shown = pageOf(user, entityId);
      const published = blocksOn(shown, targets);
      const isFor = (wanted: DevelopedBlock) => (block: (typeof published)[number]) =>
        block.mini.handle === wanted.miniHandle && block.target === wanted.target;
      const developed = developmentParams ?? [];
      return {
        inputs: developed.map(({ miniHandle, target, query }) => ({
          mini: { id: miniHandle, handle: miniHandle },
          target,
          data: published.find(isFor({ miniHandle, target, query }))?.data ?? dataOf(shown),
          errors: null,
        })),
        debugDetails: developed.map(({ miniHandle, target, query }) => ({
          miniHandle,
          target,
          details: { query },
        })),
      };
    },

    minisEntryPoints(_, { locations, types, miniHandles, first, after }: EntryPointSearch, { user }) {
      const wanted = locations?.length ? locations : EVERYWHERE;
      const pages: Page[] = [
        ...stores.map((store) => ({ user, store })),
        ...products.map((product) => ({ user, product, store: product.store })),
        ...ordersOf(user).map((order) => ({ user, order, store: storeOf(order) })),
      ];
      const onHome = wanted.includes("HOME_FEED") ? allWaysOnHome() : [];
      const found = [...onHome, ...pages.flatMap((shown) => waysInto(shown, ...wanted))]
        .filter(({ mini }) => !miniHandles?.length || miniHandles.includes(mini.handle))
        .filter(({ __typename }) => !types?.length || types.includes(typeOf(__typename)));
      return page(found, first, after);
    },
    minisPreviewEntryPoints: (_, { productIds }: { productIds: number[] }) =>
      page(productIds.flatMap((id) => productById(String(id)) ?? []).flatMap(waysOnHome)),
  },

  Mutation: {
    miniScopesGrant(_, { miniHandle, scopes }: { miniHandle: string; scopes: MiniScopeEnum[] }, { user }) {
      const mini = miniByHandle(miniHandle);
      if (!mini || mini.isRefused) {
        return { mini: null, userErrors: [{ message: "This mini can’t have your data." }] };
      }
      const { grantedScopes } = miniChoicesOf(user);
      grantedScopes[miniHandle] = [...new Set([...(grantedScopes[miniHandle] ?? []), ...scopes])];
      return { mini: answerMini(mini), userErrors: [] };
    },
    miniNotificationsSubscriptionUpdate(
      _,
      { enable, scopedEntity, ...topic }: { enable: boolean; scopedEntity?: string | null } & Topic,
      { user },
    ) {
      const choices = miniChoicesOf(user);
      const wanted = { ...topic, scopedEntityId: scopedEntity ?? null };
      const others = choices.subscriptions.filter((subscription) => !isSame(subscription, wanted));
      choices.subscriptions = enable ? [...others, wanted] : others;
      return { activeSubscriptions: enable ? [wanted] : [], alerts: [], userErrors: [] };
    },
    minisScreenshotUploadUrlCreate(_, __, { origin }) {
      const upload = createUpload("image/png");
      const url = `${origin}${addressOf(upload)}`;
      return { signedUrl: `${url}?key=${upload.key}`, url, userErrors: [] };
    },
    minisRecommendationHide: (_, item: Item, { user }) => {
      miniChoicesOf(user).hiddenItems.push({ ...item });
      return { userErrors: [] };
    },
    minisRecommendationUnhide: (_, item: Item, { user }) => {
      const choices = miniChoicesOf(user);
      choices.hiddenItems = choices.hiddenItems.filter(
        ({ miniHandle, externalId }) => miniHandle !== item.miniHandle || externalId !== item.externalId,
      );
      return { userErrors: [] };
    },
  },

  Mini: {
    bundleUrl: ({ handle }, _, { origin }) =>
      miniByHandle(handle)?.isWeb ? `${origin}/minis/bundles/${handle}.zip` : null,
    bundleChecksum({ handle }) {
      const mini = miniByHandle(handle);
      if (mini?.isDamaged) return "0".repeat(64);
      return mini?.isWeb ? (bundleOf(handle)?.checksum ?? null) : null;
    },
    grantedScopesV2: ({ handle }, _, { user }) =>
      (miniChoicesOf(user).grantedScopes[handle] ?? []).map((name) => ({ name })),
  },
  MiniExtension: {
    // Pictures lie deep in it, some in texts of JSON.
    data: ({ data }, _, { origin }) =>
      data && JSON.parse(JSON.stringify(data).replace(/(\\?")\/cdn\//g, `$1${origin}/cdn/`)),
  },
  MiniVideoCollectionItem: {
    videoUrl: ({ videoUrl }, _, { origin }) => (videoUrl?.startsWith("/") ? origin + videoUrl : videoUrl),
    video: ({ videoUrl }) => videoUrl && { embeddedUrl: videoUrl },
  },
  MiniVideo: {
    embeddedUrl: ({ embeddedUrl: url }, _, { origin }) => (url.startsWith("/") ? origin + url : url),
  },
  MiniEventCardV2EntryPoint: {
    activeSubscriptions: ({ mini, notificationTopic, scopedEntity }, _, { user }) => {
      const topic = { miniHandle: mini.handle, topicHandle: notificationTopic, scopedEntityId: scopedEntity };
      return miniChoicesOf(user).subscriptions.filter((subscription) => isSame(subscription, topic));
    },
  },

  DiscoveryProduct: { productId: ({ id }) => `gid://corvane/Product/${id}` },
  StorefrontProduct: {
    minisEntryPointsV2: ({ id }, _, { user }) => {
      const product = productById(id);
      return page(
        product
          ? waysInto({ user, product, store: product.store }, "PRODUCT_PAGE", "PRODUCT_PAGE_CONTEXT_MENU")
          : [],
      );
    },
  },
  Reze: {
    minisEntryPointsV2: ({ id }, _, { user }) => {
      const store = storeById(id);
      return page(store ? waysInto({ user, store }, "STORE_PAGE_CONTEXT_MENU") : []);
    },
  },
  Order: {
    hasMinisEnabled: ({ id }, _, { user }) => offersFor(user, id).length > 0,
    minisEntryPoints: ({ id }, _, { user }) => page(offersFor(user, id)),
  },
};
export default answers;

type Item = { miniHandle: string; externalId: string };
type Topic = Pick<Subscription, "miniHandle" | "topicHandle">;
type DevelopedBlock = { miniHandle: string; target: string; query: string };
type DevelopmentBlocks = {
  entityId: string;
  targets: string[];
  developmentParams?: DevelopedBlock[] | null;
};
type EntryPointSearch = Paging & {
  locations?: MiniEntryPointLocationEnum[] | null;
  types?: string[] | null;
  miniHandles?: string[] | null;
};

const EVERYWHERE: MiniEntryPointLocationEnum[] = [
  "HOME_FEED",
  "ORDER_CONFIRMATION_PAGE",
  "ORDER_MANAGEMENT_PAGE",
  "PRODUCT_PAGE",
  "PRODUCT_PAGE_CONTEXT_MENU",
  "STORE_PAGE",
  "STORE_PAGE_CONTEXT_MENU",
];

/** `MiniEventCardV2EntryPoint` is an EVENT_CARD_V2. */
const typeOf = (typename: string) =>
  typename
    .replace(/^Mini|EntryPoint$/g, "")
    .replace(/(?<=.)([A-Z])/g, "_$1")
    .toUpperCase();

const isSame = (one: Subscription, other: Subscription) =>
  one.miniHandle === other.miniHandle &&
  one.topicHandle === other.topicHandle &&
  one.scopedEntityId === other.scopedEntityId;

function offersFor(user: User, id: string) {
  const order = orderById(user, id);
  return order ? waysInto({ user, order, store: storeOf(order) }, "ORDER_CONFIRMATION_PAGE") : [];
}

/** Of a global id. Orders have a number of their own on the commerce platform. */
function pageOf(user: User, entityId: string): Page {
  const [, model, id = ""] = /(\w+)\/(\w+)$/.exec(entityId) ?? [];
  if (model === "Product") {
    const product = productById(id);
    return { user, product, store: product?.store };
  }
  if (model === "Order") {
    const order = orderById(user, id) ?? orderByCorvaneId(user, id);
    return { user, order, store: order && storeOf(order) };
  }
  return { user, store: storeById(id) ?? storeByCorvaneId(id) };
}

/** For a block that is still being written, whatever it asks for. */
const dataOf = ({ product, store, order }: Page) => ({
  product: product && { id: `gid://corvane/Product/${product.id}`, title: product.title },
  reze: store && { id: `gid://corvane/Reze/${store.corvaneId}`, name: store.name },
  order: order && { id: `gid://corvane/Order/${order.corvaneOrderId}`, name: order.number },
});
