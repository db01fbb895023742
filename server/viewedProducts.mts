import type { SampleProduct, SampleStore } from "./samples/catalogue.mts";
import type { User } from "./sessions.mts";
import { userState } from "./state.mts";

/** The last first. */
const viewedProducts = userState("viewedProducts", (_: User): { list: SampleProduct[] } => ({ list: [] }));

export function rememberView(user: User, product: SampleProduct) {
  const viewed = viewedProducts(user);
  viewed.list = [product, ...viewed.list.filter(({ id }) => id !== product.id)];
}

export function forgetViews(user: User) {
  viewedProducts(user).list = [];
}

export const viewedBy = (user: User) => viewedProducts(user).list;
export const viewedIn = (user: User, { id }: SampleStore) =>
  viewedBy(user).filter(({ store }) => store.id === id);
