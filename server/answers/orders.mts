import { deliveries } from "../samples/feed/deliveries.mts";
import type { Answers } from "../schema.mts";

const answers: Answers = {
  Mutation: {
    deliveryArchivedStateUpdate: (_, { input }, { user }) => {
      const delivery = deliveries(user).find(({ id }) => id === input.deliveryId);
      if (delivery) delivery.state = input.archived ? "ARCHIVED" : "CURRENT";
      return { delivery: delivery ?? null };
    },
  },
};
export default answers;
