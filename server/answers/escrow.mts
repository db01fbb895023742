import { walletOf } from "../payWallet.mts";
import { stores } from "../samples/catalogue.mts";
import type { Answers } from "../schema.mts";

const answers: Answers = {
  Query: {
    /** Guests have bought nothing yet. `{"fields": {"PayEscrowInfo.status": "PENDING"}}` asks to verify it. */
    payEscrowInfo: (_, __, { user }) =>
      user.email && !walletOf(user).hasDiscardedEscrow
        ? { status: "COMPLETED", maskedPhoneNumber: "•••• •• 42", reze: stores[0] }
        : null,
  },
  Mutation: {
    payEscrowDiscard: (_, __, { user }) => {
      walletOf(user).hasDiscardedEscrow = true;
      return {};
    },
  },
};
export default answers;
