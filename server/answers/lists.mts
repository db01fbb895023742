// The products that users have saved: the favourites, which everybody has, and lists with a name.
import { cartOfStore, setQuantity } from "../carts.mts";
import { page } from "../page.mts";
import { productById, type SampleProduct, storeById, variantById } from "../samples/catalogue.mts";
import type { Answers } from "../schema.mts";
import type { User } from "../sessions.mts";
import { userState } from "../state.mts";

type SavedItem = { id: string; variantId: string };
type SavedList = {
  id: string;
  publicId: string;
  name: string | null;
  privacyStatus: string;
  default: boolean;
  owner: User;
  /** The newest first. */
  items: SavedItem[];
};

const listsOf = userState("productLists", (user: User) => [newList(user, 0, { default: true })]);
const counter = userState("savedItems", (_: User) => ({ count: 0 }));

function newList(owner: User, index: number, fields: Partial<SavedList>): SavedList {
  const id = `list-${owner.id}-${index}`;
  return {
    id,
    publicId: `public-${id}`,
    name: null,
    privacyStatus: "PRIVATE",
    default: false,
    owner,
    items: [],
    ...fields,
  };
}

function findList(user: User, { id, publicId }: { id?: string | null; publicId?: string | null }) {
  return listsOf(user).find((list) =>
    id ? list.id === id : publicId ? list.publicId === publicId : list.default,
  );
}

const refused = (message: string, code: string) => ({ userErrors: [{ message, code }] });

function save(user: User, variantId: string, listId?: string | null) {
  const list = findList(user, { id: listId });
  if (!list) return refused("There is no such list.", "PRODUCT_LIST_NOT_FOUND");
  if (!variantById(variantId)) return refused("There is no such product.", "PRODUCT_VARIANT_NOT_FOUND");
  const known = list.items.find((item) => item.variantId === variantId);
  const item = known ?? { id: `saved-${user.id}-${++counter(user).count}`, variantId };
  if (!known) list.items.unshift(item);
  return { productListItem: withOwner(list, item) };
}

const withOwner = ({ owner }: SavedList, item: SavedItem) => ({ ...item, owner });

/** The lists that hold one of the variants. */
const listsWith = (user: User, variantIds: string[]) =>
  listsOf(user).filter(({ items }) => items.some(({ variantId }) => variantIds.includes(variantId)));

const variantIdsOf = ({ id }: { id: string }) =>
  (productById(id)?.variants ?? []).map((variant) => variant.id);

const profileOf = ({ publicId, displayName }: User) => ({ id: publicId, displayName, avatar: null });

const answers: Answers = {
  Query: {
    productList: (_, ids, { user }) => findList(user, ids.id ? ids : { publicId: ids.publicId }) ?? null,
    productLists: (_, { first, after }, { user }) => page(listsOf(user), first, after),
    storefrontProductVariant: (_, { variantId }) => variantById(variantId)?.variant ?? null,
  },

  ProductList: {
    ownedByMe: ({ owner }: SavedList, _, { user }) => owner?.id === user.id,
    editableByMe: ({ owner }: SavedList, _, { user }) => owner?.id === user.id,
    coverImageUrl: ({ items }: SavedList, _, { origin }) => {
      const url = items?.[0] && variantById(items[0].variantId)?.product.images[0]?.url;
      return url ? origin + url : null;
    },
    members: ({ owner }: SavedList, { first }) =>
      page(owner?.id ? [{ id: `member-${owner.id}`, userProfile: profileOf(owner) }] : [], first),
    listItems: (list: SavedList, { first, after }) =>
      page(
        (list.items ?? []).map((item) => withOwner(list, item)),
        first,
        after,
      ),
    recommendedItems: () => page([]),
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
    // TODO(cart): it leaves the cart.
    productListAddItemFromCart: (_, { brokerId, variantId }, { user }) => {
      const line = cartOfStore(user, brokerId)?.lines.find((each) => each.variantId === variantId);
      if (line) setQuantity(user, brokerId, line.id, 0);
      return save(user, variantId);
    },
    productListRemoveItem: (_, { variantId, listId }, { user }) => {
      const list = findList(user, { id: listId });
      const index = list?.items.findIndex((item) => item.variantId === variantId) ?? -1;
      if (!list || index < 0) return refused("It is not in this list.", "PRODUCT_LIST_ITEM_NOT_FOUND");
      const [removed] = list.items.splice(index, 1) as [SavedItem];
      return { deletedProductListItem: withOwner(list, removed) };
    },
    productListAdd: (_, { name, item, privacyStatus }, { user }) => {
      const lists = listsOf(user);
      const list = newList(user, lists.length, { name, ...(privacyStatus && { privacyStatus }) });
      lists.push(list);
      if (item && storeById(item.rezeId)) save(user, item.variantId, list.id);
      return { productList: list };
    },
  },
};
export default answers;
