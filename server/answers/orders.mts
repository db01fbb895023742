import { answerOrder, ordersOf } from "../orders.mts";
import { page } from "../page.mts";
import { deliveries } from "../samples/feed/deliveries.mts";
import type { Answers } from "../schema.mts";

type ListArguments = { pageSize?: number; after?: string | null; archived?: boolean };

const answers: Answers = {
  Query: {
    deliveriesOrdersList(_, { pageSize, after, archived = false }: ListArguments, { user }) {
      const packages = deliveries(user).filter(({ state }) => (state === "ARCHIVED") === archived);
      const orders = archived ? [] : ordersOf(user).map((order) => answerOrder(user, order));
      return page<unknown>([...orders, ...packages], pageSize, after);
    },
  },
  Mutation: {
    deliveryArchivedStateUpdate: (_, { input }, { user }) => {
      const delivery = deliveries(user).find(({ id }) => id === input.deliveryId);
      if (delivery) delivery.state = input.archived ? "ARCHIVED" : "CURRENT";
      return { delivery: delivery ?? null };
    },
  },
};
export default answers;
