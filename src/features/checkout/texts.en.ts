/**
 * Holds the English wording of the checkout's review step, including the prompt about leaving
 * during payment.
 */
export default {
  Checkout: {
    ReviewAndPay: {
      Title: "Checkout",
      Leave: {
        Title: "Your payment is on its way",
        Message: "If you leave now, your order may still be placed. You’ll find it in your orders.",
        Stay: "Stay",
        Leave: "Leave",
      },
    },
  },
};
