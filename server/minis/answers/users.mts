// Who asks: what they like is the same that the app shows.
import { followedStores } from "../../answers/follow.mts";
import { ownProfile, valuesOf } from "../../buyerProfiles.mts";
import { type Paging, page } from "../../page.mts";
import { favoriteVariantIds } from "../../productLists.mts";
import { products, storeById, variantById } from "../../samples/catalogue.mts";
import { categories } from "../../samples/categories.mts";
import type { Answers } from "../../schema.mts";
import type { User } from "../../sessions.mts";
import { userState } from "../../state.mts";
import { avatarOf } from "../../uploads.mts";
import { viewedBy } from "../../viewedProducts.mts";
import { miniOf } from "../asking.mts";
import { giveUserToken } from "../userTokens.mts";

/** A product once, however many of its variants are saved. */
const favoritesOf = (user: User) => [
  ...new Set(favoriteVariantIds(user).flatMap((id) => variantById(id)?.product ?? [])),
];

function likedCategories(user: User) {
  const liked = [...favoritesOf(user), ...viewedBy(user)];
  return categories
    .map(({ categoryGid, name }) => ({
      productTaxonomyId: categoryGid,
      affinityScore: liked.filter(({ category }) => category === name).length / liked.length,
    }))
    .filter(({ affinityScore }) => affinityScore > 0)
    .sort((a, b) => b.affinityScore - a.affinityScore);
}

/** Each mini has its own. */
const metafields = userState("userMetafields", (_: User) => new Map<string, Map<string, string>>());
function metafieldsOf(user: User, mini: string) {
  const own = metafields(user).get(mini) ?? new Map<string, string>();
  metafields(user).set(mini, own);
  return own;
}

const refused = (code: string, message: string) => ({ userErrors: [{ code, message }] });

const answers: Answers = {
  Query: {
    currentUser: (_, __, { user }) => user,
    userMetafields: (_, __, context) =>
      [...metafieldsOf(context.user, miniOf(context))].map(([key, value]) => ({ key, value })),
    buyerAttributes(_, __, { user }) {
      const [gender] = valuesOf(ownProfile(user), "GENDER");
      return {
        genderAffinity: gender ? { gender, affinityScore: 1 } : null,
        categoryAffinities: likedCategories(user),
      };
    },
    recommendedProductIds: (_, __, { user }) =>
      products
        .filter(({ store }) => followedStores(user).has(store.id))
        .slice(0, 20)
        .map(({ id }) => `gid://corvane/Product/${id}`),
  },

  Mutation: {
    userMetafieldsSet(_, { key, value }: { key: string; value: string }, context) {
      if (!/^[\w.-]+$/.test(key)) return refused("DEFINITION_NOT_FOUND", "There can be no such key.");
      if (!value) return refused("VALIDATION_ERROR", "The value is empty.");
      metafieldsOf(context.user, miniOf(context)).set(key, value);
      return {};
    },
    userMetafieldsDelete: (_, { key }: { key: string }, context) =>
      metafieldsOf(context.user, miniOf(context)).delete(key)
        ? {}
        : refused("DELETION_ERROR", "There is nothing under this key."),
    userTokenGenerate(_, __, context) {
      const nothing = { token: null, expiresAt: null, userState: null };
      if (!miniOf(context)) return { ...nothing, ...refused("MINI_NOT_FOUND", "No mini asks for it.") };
      return {
        ...giveUserToken(context.user),
        userState: context.user.email ? "VERIFIED" : "GUEST",
      };
    },
  },

  User: {
    avatarImage: (user: User) => avatarOf(user)?.image ?? null,
    favoritedProducts: (user: User, { first, after }: Paging) => page(favoritesOf(user), first, after),
    recentlyViewedProducts: (user: User, { first, after }: Paging) => page(viewedBy(user), first, after),
    followedShops: (user: User, { first, after }: Paging) =>
      page([...followedStores(user)].map(storeById), first, after),
    recentShops: (user: User, { first, after }: Paging) =>
      page([...new Set(viewedBy(user).map(({ store }) => store))], first, after),
  },
};
export default answers;
