// What users have searched for, and the stores that they went to from there.
import { stores } from "./samples/catalogue.mts";
import type { User } from "./sessions.mts";
import { userState } from "./state.mts";

type RecentSearch = { id: string; query: string | null; storeId: string | null };

const typed = (query: string): RecentSearch => ({ id: `search-${query}`, query, storeId: null });
const store = (storeId: string): RecentSearch => ({ id: `search-store-${storeId}`, query: null, storeId });

const samples = () => [
  typed("linen shirt"),
  store(stores[2]?.id ?? ""),
  ...["running shoes", "gifts for a friend who has everything but time", "lamp", "tea", "wool blanket"].map(
    typed,
  ),
];

/** The newest first. */
const searches = userState("recentSearches", ({ email }: User) => ({ list: email ? samples() : [] }));

export const recentSearchesOf = (user: User) => searches(user).list;

export function rememberSearch(user: User, query: string) {
  const search = typed(query.trim());
  forgetSearch(user, search.id);
  searches(user).list.unshift(search);
}

/** Whether there was one. */
export function forgetSearch(user: User, id: string) {
  const mine = searches(user);
  const left = mine.list.filter((search) => search.id !== id);
  const isFound = left.length < mine.list.length;
  mine.list = left;
  return isFound;
}
