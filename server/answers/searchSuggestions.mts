// What the search offers before and while the user types.
import { answerOrder } from "../answerOrder.mts";
import { ordersOf } from "../orders.mts";
import { forgetSearch, recentSearchesOf } from "../recentSearches.mts";
import { products, type SampleStore, storeById, stores, variantById } from "../samples/catalogue.mts";
import { categories } from "../samples/categories.mts";
import type { Answers } from "../schema.mts";
import { completes } from "../words.mts";

/** A title without the name of its line, and what such things are called. */
const terms = [
  ...new Set(
    products.flatMap(({ title }) => {
      const words = title.toLowerCase().split(" ");
      return [words.at(-1) ?? "", words.slice(1).join(" ")];
    }),
  ),
].filter(Boolean);

const storeOf = (store: SampleStore | undefined) => store && { ...store, __typename: "Reze" };

const answers: Answers = {
  Query: {
    userRecentSearches: (_, { first = 20 }: { first?: number }, { user }) => ({
      nodes: recentSearchesOf(user)
        .slice(0, first)
        .map(({ id, query, storeId }) => ({
          id,
          query,
          scope: "GLOBAL",
          selectedResult: storeId ? (storeOf(storeById(storeId)) ?? null) : null,
        })),
    }),
    guidedSuggestions: () => ({
      trendingQueries: terms
        .filter((term) => term.includes(" "))
        .filter((_, index) => index % 9 === 0)
        .slice(0, 10),
      trendingCategories: categories.slice(0, 6),
    }),
    searchQueryPredictions(_, { query, first = 20 }: { query: string; first?: number }, { user }) {
      const queries = terms
        .filter((term) => completes(term, query))
        .sort((a, b) => a.length - b.length)
        .slice(0, 8)
        .map((term) => ({ __typename: "SearchQueryPredictionQuery", query: term }));
      const shops = stores
        .filter(({ name }) => completes(name, query))
        .map((store) => ({ __typename: "SearchQueryPredictionReze", reze: storeOf(store) }));
      const orders = ordersOf(user)
        .filter(({ isUnlisted }) => !isUnlisted)
        .flatMap((order) => {
          const titles = order.lines.map(({ variantId }) => variantById(variantId)?.product.title ?? "");
          const title = titles.find((each) => completes(each, query));
          return title
            ? { __typename: "SearchQueryPredictionOrder", query: title, order: answerOrder(user, order) }
            : [];
        });
      return {
        nodes: [...shops.slice(0, 2), ...queries, ...orders.slice(0, 2)].slice(0, first),
        orders: orders.slice(0, first),
        shops: shops.slice(0, first),
      };
    },
  },
  Mutation: {
    userSearchDelete: (_, { id }: { id: string }, { user }) =>
      forgetSearch(user, id)
        ? { deletedId: id }
        : { deletedId: null, userErrors: [{ message: "This isn’t here any more.", field: null }] },
  },
};
export default answers;
