export default {
  Account: {
    AccountDeletion: {
      Initiate: {
        Title: "Delete your account?",
        Description:
          "Your orders, favorites, addresses and cards go with it. This can’t be undone. We’ll send you a code, so that nobody else can do it.",
        Delete: "Delete account",
        Cancel: "Keep my account",
      },
      Installments: {
        Header: "You still have payments to make",
        Description: "Once all your installments are paid, you can delete your account.",
        Action: "View payments",
      },
      VerificationScreen: { Title: "Enter the code that we’ve sent you" },
      ConfirmationScreen: {
        RequestSuccess: "Your account is being deleted",
        RequestSubheader: "Nothing of yours is left on this phone. Thank you for shopping with us.",
      },
      Refusals: {
        INVALID_DELETION_CODE: "This code isn’t right. Please enter it again.",
        LIMIT_EXCEEDED: "You’ve tried too often. Please come back later.",
        TOVO_ACCOUNT_DELETION_DISABLED:
          "Your account can’t be deleted here at the moment. Please ask our support.",
        USER_HAS_TOVO_CASH_NEGATIVE_BALANCE:
          "Your Tovo Cash is below zero. Once it’s even, you can delete your account.",
      },
    },
  },
};
