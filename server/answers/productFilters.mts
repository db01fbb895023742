import { findForFilters } from "../productSearch.mts";
import type { Answers } from "../schema.mts";
import { type Filter, productFiltersOf } from "../searchFilters.mts";

const answers: Answers = {
  Query: {
    productFilters: (_, search: { query?: string | null; filter?: Filter[] | null }) =>
      productFiltersOf(search.filter, findForFilters(search)),
    userDefaultLocation: () => ({ address: { country: "US", formatted: ["United States"] } }),
  },
};
export default answers;
