// The products that users have saved: the favourites, which everybody has, and lists with a name.
import { productById, products, variantById } from "./samples/catalogue.mts";
import { calmHome } from "./samples/collection.mts";
import { createGuest, type User, users } from "./sessions.mts";
import { runState, userState } from "./state.mts";

export type SavedItem = { id: string; variantId: string; addedBy?: User };
export type SavedList = {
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
export const counter = userState("savedItems", (_: User) => ({ count: 0 }));

export function newList(owner: User, index: number | string, fields: Partial<SavedList>): SavedList {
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
  newList(friend(), 2, {
    publicId: calmHome.publicId,
    name: calmHome.name,
    privacyStatus: "PUBLIC",
    items: calmHome.products.map(({ variants }, index) => ({
      id: `calm-home-${index}`,
      variantId: variants[0]?.id ?? "",
    })),
  }),
]);

export const canChange = ({ owner, members }: SavedList, user: User) =>
  [owner, ...members].some((each) => each?.id === user.id);

type Ids = { id?: string | null; publicId?: string | null };

/** Everybody's lists, for who knows their ids. */
export const allLists = () => [...[...users().values()].flatMap((user) => listsOf(user)), ...friendsLists()];

/** The user's own, those that they have joined, and public ones. */
export function findList(user: User, { id, publicId }: Ids) {
  if (!id && !publicId) return listsOf(user).find((list) => list.default);
  const found = allLists().find((list) => (id ? list.id === id : list.publicId === publicId));
  return found && (canChange(found, user) || found.privacyStatus === "PUBLIC") ? found : undefined;
}

/** What a user sees among their lists. */
export const shownLists = (user: User) => [
  ...listsOf(user),
  ...allLists().filter(({ members }) => members.some(({ id }) => id === user.id)),
];

export const notFound = () => refused("There is no such list.", "PRODUCT_LIST_NOT_FOUND");

/** What a user finds on somebody's public profile. */
export const listsOnProfile = (owner: User, reader: User) =>
  owner.id === reader.id
    ? shownLists(owner)
    : allLists().filter((list) => list.owner.id === owner.id && list.privacyStatus === "PUBLIC");

/** Lets its owner do something with a list. */
export function asOwner(user: User, ids: Ids, change: (list: SavedList) => void) {
  const list = findList(user, ids);
  if (!list || list.default || list.owner.id !== user.id) return notFound();
  change(list);
  return { productList: list, userErrors: [] };
}

export const refused = (message: string, code: string) => ({ userErrors: [{ message, code }] });

export function save(user: User, variantId: string, listId?: string | null) {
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

export const withOwner = ({ owner }: SavedList, item: SavedItem) => ({
  ...item,
  owner: item.addedBy ?? owner,
});

/** The lists that hold one of the variants. */
export const listsWith = (user: User, variantIds: string[]) =>
  shownLists(user).filter(({ items }) => items.some(({ variantId }) => variantIds.includes(variantId)));

export const variantIdsOf = ({ id }: { id: string }) =>
  (productById(id)?.variants ?? []).map((variant) => variant.id);
