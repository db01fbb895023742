export default {
  Toasts: {
    Error: {
      AccountPermissions: "Tovo may not read this mailbox. Connect it again, and allow it to see your mail.",
    },
  },
  DuplicateEmailErrorAlert: {
    Title: "This mailbox is taken",
    Message: "%{email} is connected to another Tovo account. Sign in to that one, or choose another mailbox.",
    Button: "OK",
  },
};
