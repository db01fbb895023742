import { shoppingEvent } from "../samples/shoppingEvent.mts";
import type { Answers } from "../schema.mts";

const answers: Answers = {
  Query: {
    shoppingEvents: () => [shoppingEvent()],
  },
  ShoppingEventMedia: {
    url: ({ url }, _, { origin }) => (url?.startsWith("/") ? origin + url : url),
  },
};
export default answers;
