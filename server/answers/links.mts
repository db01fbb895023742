import { storeByCorvaneId } from "../samples/catalogue.mts";
import type { Answers } from "../schema.mts";

/** Links that only the server knows, by their path. */
const links: Record<string, { errorMessage?: string; redirectPath?: string }> = {
  "latest-order": { redirectPath: "order/1" },
  "summer-sale": { errorMessage: "This sale has ended." },
};

const answers: Answers = {
  Query: {
    unhandledDeeplink: (_, { deeplinkPath }: { deeplinkPath: string }) => ({
      errorMessage: null,
      redirectPath: null,
      ...links[deeplinkPath],
    }),
    rezeByCorvaneId: (_, { corvaneId }: { corvaneId: string }) => {
      const store = storeByCorvaneId(corvaneId);
      return store ? { ...store, defaultHandle: store.handle } : null;
    },
  },
};
export default answers;
