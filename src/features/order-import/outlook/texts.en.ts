export default {
  Toasts: { AccountReconnected: "Your mailbox is connected again." },
  OutlookSignInWithWrongEmailAlert: {
    Title: "That was another mailbox",
    Message: "Sign in as %{email} to see its mail.",
  },
};
