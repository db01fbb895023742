import { cartOfStore, setQuantity } from "../carts.mts";
import { page } from "../page.mts";
import {
  allLists,
  asOwner,
  canChange,
  counter,
  findList,
  listsOf,
  listsWith,
  newList,
  notFound,
  refused,
  type SavedItem,
  type SavedList,
  save,
  shownLists,
  variantIdsOf,
  withOwner,
} from "../productLists.mts";
import { profileOf } from "../profiles.mts";
import { products, type SampleProduct, storeById, variantById } from "../samples/catalogue.mts";
import type { Answers } from "../schema.mts";
import type { User } from "../sessions.mts";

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
