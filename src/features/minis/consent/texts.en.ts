export default {
  MinisPlatform: {
    RuntimeConsent: {
      Allow: "Allow",
      Orders: {
        Body: "It can then see what you bought, and from which stores. We'll ask you again in 30 days.",
        Title: "Let %{name} read your orders?",
      },
      Refuse: "Don't allow",
    },
  },
};
