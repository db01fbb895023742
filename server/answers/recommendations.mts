import { type Paging, page } from "../page.mts";
import { products, stores } from "../samples/catalogue.mts";
import { numberFrom } from "../samples/seeded.mts";
import type { Answers } from "../schema.mts";

/** In an order that stays the same for who asks again. */
const shuffled = <Entry extends { id: string }>(all: readonly Entry[], seed: string) =>
  all
    .map((entry) => ({ entry, place: numberFrom(`${seed} ${entry.id}`) }))
    .sort((one, other) => one.place - other.place)
    .map(({ entry }) => entry);

const answers: Answers = {
  Query: {
    recommendedProducts: (_, { first, after }: Paging, { user }) =>
      page(shuffled(products, user.id), first, after),
    popularProducts: (_, { first, after }: Paging) =>
      page(
        [...products].sort((one, other) => other.reviewCount - one.reviewCount),
        first,
        after,
      ),
    recommendedShops: (_, { first, after }: Paging, { user }) =>
      page(shuffled(stores, user.id), first, after),
  },
};
export default answers;
