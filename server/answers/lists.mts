// The products that users have saved: the favourites, which everybody has, and lists with a name.
import { cartOfStore, setQuantity } from "../carts.mts";
import { page } from "../page.mts";
import { profileOf } from "../profiles.mts";
import { productById, products, type SampleProduct, storeById, variantById } from "../samples/catalogue.mts";
import type { Answers } from "../schema.mts";
import { createGuest, type User, users } from "../sessions.mts";
import { runState, userState } from "../state.mts";

type SavedItem = { id: string; variantId: string; addedBy?: User };
type SavedList = {
  id: string;
  publicId: string;
  name: string | null;
  privacyStatus: string;
  default: boolean;
  owner: User;
  /** Who may change it beside the owner. */
  members: User[];
  /** Lets others join. */
  token: string;
  /** The newest first. */
  items: SavedItem[];
};

const guestsLists = userState("productLists", (user: User) => [newList(user, 0, { default: true })]);
const shoppersLists = userState("shoppersLists", (user: User) => {
  const lists = guestsLists(user);
  const favorites = lists[0]?.items ?? [];
  favorites.push(
    ...sampleItems(user, 218, 45).filter((sample) =>
      favorites.every(({ variantId }) => variantId !== sample.variantId),
    ),
  );
  lists.push(...sampleLists(user));
  return lists;
});
/** A guest who signs in keeps theirs, and finds the known shopper's beside it. */
export const listsOf = (user: User) => (user.email ? shoppersLists(user) : guestsLists(user));
/** The newest first. */
export const favoriteVariantIds = (user: User) =>
  listsOf(user).flatMap(({ default: isDefault, items }) =>
    isDefault ? items.map(({ variantId }) => variantId) : [],
  );
const counter = userState("savedItems", (_: User) => ({ count: 0 }));

function newList(owner: User, index: number | string, fields: Partial<SavedList>): SavedList {
  const id = `list-${owner.id}-${index}`;
  return {
    id,
    publicId: `public-${id}`,
    name: null,
    privacyStatus: "PRIVATE",
    default: false,
    owner,
    members: [],
    token: `invite-${id}`,
    items: [],
    ...fields,
  };
}

/** More than fit on the first page of lists. */
const MORE_LISTS = [
  "Hiking in autumn",
  "For the kitchen",
  "Desk",
  "Presents for Noor",
  "Window sill",
  "Rainy days",
  "Reading corner",
  "Beach",
  "One day",
];

const sampleItems = (user: User, first: number, count: number) =>
  products
    .slice(first, first + count)
    .flatMap(({ variants: [variant] }, index): SavedItem[] =>
      variant ? [{ id: `sample-${user.id}-${first + index}`, variantId: variant.id }] : [],
    );

/** Of known shoppers: one that scrolls, one with a name that doesn't fit, and one without products. */
function sampleLists(user: User): SavedList[] {
  const items = (first: number, count: number) => sampleItems(user, first, count);
  return [
    newList(user, 1, { name: "Summer house", items: items(0, 45) }),
    newList(user, 2, {
      name: "Everything that would look good beside the green armchair",
      privacyStatus: "PUBLIC",
      items: items(60, 3),
    }),
    newList(user, 3, { name: "Birthday ideas" }),
    ...MORE_LISTS.map((name, index) =>
      newList(user, 4 + index, { name, items: items(70 + 12 * index, 1 + (index % 5)) }),
    ),
  ];
}

/** A friend whom everybody has. */
const friend = runState("friend", () => Object.assign(createGuest(), { displayName: "Noor Haddad" }));
const friendsLists = runState("friendsLists", () => [
  newList(friend(), 1, {
    publicId: "noors-picnic",
    name: "Picnic by the lake",
    token: "join-the-picnic",
    items: products.slice(30, 37).map(({ variants }, index) => ({
      id: `picnic-${index}`,
      variantId: variants[0]?.id ?? "",
    })),
  }),
]);

const canChange = ({ owner, members }: SavedList, user: User) =>
  [owner, ...members].some((each) => each?.id === user.id);

type Ids = { id?: string | null; publicId?: string | null };

/** Everybody's lists, for who knows their ids. */
const allLists = () => [...[...users().values()].flatMap((user) => listsOf(user)), ...friendsLists()];

/** The user's own, those that they have joined, and public ones. */
function findList(user: User, { id, publicId }: Ids) {
  if (!id && !publicId) return listsOf(user).find((list) => list.default);
  const found = allLists().find((list) => (id ? list.id === id : list.publicId === publicId));
  return found && (canChange(found, user) || found.privacyStatus === "PUBLIC") ? found : undefined;
}

/** What a user sees among their lists. */
const shownLists = (user: User) => [
  ...listsOf(user),
  ...allLists().filter(({ members }) => members.some(({ id }) => id === user.id)),
];

const notFound = () => refused("There is no such list.", "PRODUCT_LIST_NOT_FOUND");

/** What a user finds on somebody's public profile. */
export const listsOnProfile = (owner: User, reader: User) =>
  owner.id === reader.id
    ? shownLists(owner)
    : allLists().filter((list) => list.owner.id === owner.id && list.privacyStatus === "PUBLIC");

/** Lets its owner do something with a list. */
function asOwner(user: User, ids: Ids, change: (list: SavedList) => void) {
  const list = findList(user, ids);
  if (!list || list.default || list.owner.id !== user.id) return notFound();
  change(list);
  return { productList: list, userErrors: [] };
}

const refused = (message: string, code: string) => ({ userErrors: [{ message, code }] });

function save(user: User, variantId: string, listId?: string | null) {
  const list = findList(user, { id: listId });
  if (!list || !canChange(list, user)) return notFound();
  const variant = variantById(variantId)?.variant;
  if (!variant) return refused("There is no such product.", "PRODUCT_VARIANT_NOT_FOUND");
  const known = list.items.find((item) => item.variantId === variant.id);
  const id = `saved-${user.id}-${++counter(user).count}`;
  const item = known ?? { id, variantId: variant.id, addedBy: user };
  if (!known) list.items.unshift(item);
  return { productListItem: withOwner(list, item) };
}

const withOwner = ({ owner }: SavedList, item: SavedItem) => ({ ...item, owner: item.addedBy ?? owner });

/** The lists that hold one of the variants. */
const listsWith = (user: User, variantIds: string[]) =>
  shownLists(user).filter(({ items }) => items.some(({ variantId }) => variantIds.includes(variantId)));

const variantIdsOf = ({ id }: { id: string }) =>
  (productById(id)?.variants ?? []).map((variant) => variant.id);

const answers: Answers = {
  Query: {
    productList: (_, ids, { user }) => findList(user, ids.id ? ids : { publicId: ids.publicId }) ?? null,
    productLists: (_, { first, after }, { user }) => page(shownLists(user), first, after),
    productListInvitation: (_, { publicId, token }) =>
      allLists().find((list) => list.publicId === publicId && list.token === token) ?? null,
    storefrontProductVariant: (_, { variantId }) => variantById(variantId)?.variant ?? null,
  },

  ProductList: {
    ownedByMe: ({ owner }: SavedList, _, { user }) => owner?.id === user.id,
    editableByMe: (list: SavedList, _, { user }) => canChange(list, user),
    inviteUrl: ({ publicId, token }: SavedList, _, { appOrigin, origin }) =>
      `${appOrigin ?? origin}/collections/${publicId}?token=${token}`,
    shops: ({ items }: SavedList, { first, after }) =>
      page(
        [...new Set(items.flatMap(({ variantId }) => variantById(variantId)?.product.store ?? []))],
        first,
        after,
      ),
    coverImageUrl: ({ items }: SavedList, _, { origin }) => {
      const url = items?.[0] && variantById(items[0].variantId)?.product.images[0]?.url;
      return url ? origin + url : null;
    },
    members: ({ owner, members }: SavedList, { first }) =>
      page(
        owner?.id
          ? [owner, ...members].map((member) => ({
              id: `member-${member.id}`,
              userProfile: profileOf(member),
            }))
          : [],
        first,
      ),
    listItems: (list: SavedList, { first, after }) =>
      page(
        (list.items ?? []).map((item) => withOwner(list, item)),
        first,
        after,
      ),
    recommendedItems: ({ items, default: isDefault }: SavedList, { first, after }) => {
      const stores = new Set(items.map(({ variantId }) => variantById(variantId)?.product.store));
      const saved = new Set(items.map(({ variantId }) => variantById(variantId)?.product));
      const others = products.filter((product) => !saved.has(product));
      // First from the stores that the user likes already.
      const ideas = [
        ...others.filter(({ store }) => stores.has(store)),
        ...others.filter(({ store }) => !stores.has(store)),
      ];
      return page(
        isDefault ? [] : ideas.map(({ variants }) => ({ variant: variants[0], family: "similar" })),
        first,
        after,
      );
    },
  },
  ProductListItem: {
    variant: ({ variantId }: SavedItem) => variantById(variantId)?.variant ?? null,
    addedByUser: ({ owner }: { owner: User }) => profileOf(owner),
  },

  DiscoveryProduct: {
    inDefaultProductList: (product: SampleProduct, _, { user }) =>
      listsWith(user, variantIdsOf(product)).some((list) => list.default),
    productLists: (product: SampleProduct, _, { user }) => listsWith(user, variantIdsOf(product)),
  },
  StorefrontProductVariant: {
    inDefaultProductList: ({ id }, _, { user }) => listsWith(user, [id]).some((list) => list.default),
    productLists: ({ id }, _, { user }) => listsWith(user, [id]),
    image: ({ id }) => variantById(id)?.product.images[0] ?? null,
    reze: ({ id }) => variantById(id)?.product.store ?? null,
  },

  Mutation: {
    productListAddItem: (_, { variantId, listId }, { user }) => save(user, variantId, listId),
    productListAddItemFromCart: (_, { brokerId, variantId }, { user }) => {
      const line = cartOfStore(user, brokerId)?.lines.find((each) => each.variantId === variantId);
      if (line) setQuantity(user, brokerId, line.id, 0);
      return save(user, variantId);
    },
    productListRemoveItem: (_, { variantId, listId }, { user }) => {
      const list = findList(user, { id: listId });
      const variant = variantById(variantId)?.variant;
      const index = list?.items.findIndex((item) => item.variantId === variant?.id) ?? -1;
      if (!list || !canChange(list, user) || index < 0)
        return refused("It is not in this list.", "PRODUCT_LIST_ITEM_NOT_FOUND");
      const [removed] = list.items.splice(index, 1) as [SavedItem];
      return { deletedProductListItem: withOwner(list, removed) };
    },
    productListAdd: (_, { name, item, privacyStatus }, { user }) => {
      const lists = listsOf(user);
      // Counted on: lists can have been deleted.
      const list = newList(user, `new-${++counter(user).count}`, {
        name,
        ...(privacyStatus && { privacyStatus }),
      });
      // The newest follows the favourites.
      lists.splice(1, 0, list);
      if (item && storeById(item.rezeId)) save(user, item.variantId, list.id);
      return { productList: list };
    },
    productListSettingsUpdate: (_, { id, name, privacyStatus }, { user }) =>
      name.trim()
        ? asOwner(user, { id }, (list) => Object.assign(list, { name }, privacyStatus && { privacyStatus }))
        : refused("A list needs a name.", "INVALID_NAME"),
    productListRename: (_, { id, name }, { user }) =>
      asOwner(user, { id }, (list) => {
        list.name = name;
      }),
    productListRemove: (_, { id }, { user }) =>
      asOwner(user, { id }, (list) => void listsOf(user).splice(listsOf(user).indexOf(list), 1)),
    productListRegenerateInviteToken: (_, { id }, { user }) =>
      asOwner(user, { id }, (list) => {
        list.token = `${list.token}-new`;
      }),
    productListRemoveAllCollaborators: (_, { publicId }, { user }) =>
      asOwner(user, { publicId }, (list) => {
        list.members = [];
      }),
    productListCollaboratorRemove: (_, { publicId, userPublicId, removeItems }, { user }) =>
      asOwner(user, { publicId }, (list) => {
        list.members = list.members.filter((member) => member.publicId !== userPublicId);
        if (removeItems) list.items = list.items.filter(({ addedBy }) => addedBy?.publicId !== userPublicId);
      }),
    productListJoin: (_, { publicId, token }, { user }) => {
      const list = allLists().find((each) => each.publicId === publicId);
      if (!list || list.token !== token)
        return refused("This invitation is over.", "INVALID_INVITE_TOKEN_ERROR");
      if (list.owner.id === user.id) return refused("This list is yours.", "CANNOT_JOIN_OWNED_PRODUCT_LIST");
      if (!canChange(list, user)) list.members.push(user);
      return { productList: list, userErrors: [] };
    },
    productListLeave: (_, { publicId }, { user }) => {
      const list = findList(user, { publicId });
      if (!list) return notFound();
      list.members = list.members.filter(({ id }) => id !== user.id);
      return { productList: null, userErrors: [] };
    },
  },
};
export default answers;
