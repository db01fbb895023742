// What a search in the whole catalogue answers: products, and what helps to find better ones.
import { wishInDollars } from "../currencies.mts";
import { page } from "../page.mts";
import { findForFilters, findProducts, type Search } from "../productSearch.mts";
import { rememberSearch } from "../recentSearches.mts";
import { products, type SampleProduct, stores } from "../samples/catalogue.mts";
import type { Answers } from "../schema.mts";
import { productFiltersOf } from "../searchFilters.mts";

const FEWEST_RESULTS = 10;

/** The first is taken without a question, the second is offered. */
const corrections: Record<string, { hard?: string; soft?: string }> = {
  botos: { hard: "boots" },
  sneker: { soft: "sneaker" },
};

const answers: Answers = {
  Query: {
    productSearchModular(_, { first = 20, after, ...search }: Search, { user }) {
      const typed = search.query ?? "";
      // A handful is a picture of what a search would bring.
      if (typed.trim() && !after && first >= FEWEST_RESULTS) rememberSearch(user, typed);
      const keepsTyped = search.filter?.some(
        ({ key, value }) => key === "autoCorrect" && value === "ignore_hard_auto_correct",
      );
      const { hard, soft } = corrections[typed.toLowerCase()] ?? {};
      const query = hard && !keepsTyped ? hard : typed;
      const found = findProducts({
        ...search,
        query,
        filter: search.filter?.map((wish) => wishInDollars(user, wish)),
      });
      const { nodes, pageInfo } = page(found, first, after);
      const id = JSON.stringify([search, after ?? null]);
      const list = { __typename: "ProductSearchModuleProductList", id: `products ${id}` };
      const more = after
        ? []
        : firstModules({ id, typed, query, found, hard: query === hard ? hard : undefined, soft });
      const related = after || !query ? [] : relatedSearches(id, query, nodes);
      return {
        nodes: nodes.length
          ? [
              ...more,
              { ...list, products: nodes.map((product) => ({ title: product.title, product })) },
              ...(query && !after ? [survey(id)] : []),
              ...related,
            ]
          : [...more, { __typename: "ProductSearchModuleEmptyResult", id: `nothing ${id}` }],
        pageInfo,
        productFilters: productFiltersOf(search.filter, findForFilters({ ...search, query })),
        inferredCategoryFilters: [],
      };
    },
  },
};
export default answers;

interface First {
  id: string;
  typed: string;
  query: string;
  hard?: string;
  soft?: string;
  found: SampleProduct[];
}

function firstModules({ id, typed, query, hard, soft, found }: First) {
  if (!query) return [];
  const named = stores.filter(({ name }) => name.toLowerCase().includes(query.toLowerCase())).slice(0, 6);
  const meant = found.find(({ title }) => title.toLowerCase() === query.toLowerCase());
  const reduced = found.filter(({ compareAtPrice }) => compareAtPrice).slice(0, 10);
  const categories = [...new Set(found.map(({ category }) => category))].slice(0, 6);
  return [
    hard && {
      __typename: "ProductSearchModuleHardAutoCorrection",
      id: `hard ${id}`,
      suggestedQuery: hard,
      originalQuery: typed,
    },
    soft && { __typename: "ProductSearchModuleSoftAutoCorrection", id: `soft ${id}`, suggestedQuery: soft },
    /\b(orders?|deliver(y|ies)|packages?|tracking)\b/i.test(query) && {
      __typename: "ProductSearchModuleTrackingCTA",
      id: `orders ${id}`,
    },
    named.length === 1 && {
      __typename: "ProductSearchModuleMerchantCard",
      id: `store ${id}`,
      reze: named[0],
    },
    named.length > 1 && {
      __typename: "ProductSearchModuleMerchantList",
      id: `stores ${id}`,
      title: "Stores",
      shops: named,
    },
    meant && {
      __typename: "ProductSearchModuleProductDetails",
      id: `meant ${id}`,
      universalProduct: soldBySeveral(meant),
    },
    { __typename: "ProductSearchModuleResultCount", id: `count ${id}`, totalCount: found.length },
    categories.length > 1 && {
      __typename: "ProductSearchModuleActionTrain",
      id: `categories ${id}`,
      title: null,
      items: categories.map((name) => ({
        __typename: "ProductSearchModuleActionTrainButton",
        key: name,
        action: { label: name, url: categoryUrl(name) },
      })),
    },
    reduced.length > 3 && {
      __typename: "ProductSearchModuleProductRail",
      id: `reduced ${id}`,
      title: "Reduced right now",
      products: reduced.map((product) => ({ title: product.title, product })),
    },
  ].filter(Boolean);
}

function categoryUrl(name: string) {
  const gid = `gid://corvane/ProductCategory/${encodeURIComponent(name)}`;
  return `tovoapp://categories/${btoa(gid)}?name=${encodeURIComponent(name)}`;
}

/** The product and the like of it in other stores, as if they were one. */
function soldBySeveral(product: SampleProduct) {
  const kind = product.title.split(" ").at(-1) ?? "";
  const others = products.filter(({ title, store }) => title.endsWith(kind) && store !== product.store);
  const all = [product, ...others.slice(0, 3)];
  const prices = all.map(({ price }) => price).sort((a, b) => Number(a.amount) - Number(b.amount));
  return {
    id: `universal-${product.id}`,
    highlightedProduct: product,
    productIds: all.map(({ id }) => id),
    shops: all.map(({ store }) => store),
    rezeCount: all.length,
    priceRange: { minAmount: prices[0], maxAmount: prices.at(-1) },
  };
}

const survey = (id: string) => ({
  __typename: "ProductSearchModuleQualitySurvey",
  id: `survey ${id}`,
  title: "How are these results?",
  options: [
    { id: "unrelated", title: "Not what I searched for" },
    { id: "few", title: "Too few" },
    { id: "expensive", title: "Too expensive" },
    { id: "other", title: "Something else" },
  ],
});

/** Without the line's name a title is what others search for. */
function relatedSearches(id: string, query: string, found: SampleProduct[]) {
  const terms = new Set(
    found.slice(0, 12).map(({ title }) => title.split(" ").slice(1).join(" ").toLowerCase()),
  );
  terms.delete(query.toLowerCase());
  return [
    {
      __typename: "ProductSearchModuleRelatedSearches",
      id: `related ${id}`,
      title: "Related searches",
      matchedTerm: query,
      suggestions: [...terms].slice(0, 6).map((term) => ({ id: term, term })),
    },
  ];
}
