import { answerMini, miniByHandle } from "../minis/places.mts";
import { productById, storeById } from "../samples/catalogue.mts";
import { grid, miniCard, productCard, storeCard } from "../samples/feed/parts.mts";
import type { Answers } from "../schema.mts";
import { hiddenBy, unhide } from "./feedback.mts";

const PAGE_SIZE = 10;

function cardOf({ id, type }: { id: string; type: string }) {
  const product = type === "PRODUCT" && productById(id);
  if (product) return productCard(product);
  const store = type === "REZE" && storeById(id);
  if (store) return storeCard(store);
  const mini = type === "MINIS_CONTENT" && miniByHandle(id);
  return mini ? miniCard(answerMini(mini)) : [];
}

const answers: Answers = {
  Query: {
    userHiddenContent: (_, __, { user }) => {
      const cards = hiddenBy(user).flatMap(cardOf);
      return cards.length > 0 ? grid("hidden_content", cards, { pageSize: PAGE_SIZE }) : null;
    },
  },
  Mutation: {
    userHiddenContentUnhide: (_, { productIds, rezeIds, miniIds }, { user }) => {
      const all = (type: string, ids: string[]) => ids.map((id) => ({ id, type }));
      unhide(user, [
        ...all("PRODUCT", productIds),
        ...all("REZE", rezeIds),
        ...all("MINIS_CONTENT", miniIds),
      ]);
      return { userErrors: [] };
    },
  },
};
export default answers;
