import { type OrderLine, orderById } from "../orders.mts";
import { agreementOf, claimPromise, estimateOf, promisesOf } from "../promises.mts";
import type { Answers } from "../schema.mts";

const answers: Answers = {
  Mutation: {
    brandedPromiseClaimSubmit: (
      _,
      { orderId, brandedPromiseId }: { orderId: string; brandedPromiseId: string },
      { user, origin },
    ) => claimPromise(user, orderId, brandedPromiseId, origin),
  },
  Order: {
    brandedPromises: ({ id }: { id: string }, _, { user, origin }) => {
      const order = orderById(user, id);
      return order ? promisesOf(user, order, origin) : [];
    },
    etaInfo: ({ id }: { id: string }, _, { user }) => {
      const order = orderById(user, id);
      return { estimatedTimeOfDelivery: order ? estimateOf(user, order) : null };
    },
  },
  LineItem: { deliveryAgreement: (line: Pick<OrderLine, "id">) => agreementOf(line) },
};
export default answers;
