export default {
  EmailForwarding: {
    Title: { block: "Forward the mail about it", experiment: "Forward a mail" },
    Description: "Send it on to your own Tovo address, and the order shows up in your list.",
    HowItWorks: "How it works",
    EitherOr: "or",
    Copied: "Address copied",
    CopyA11yHint: "Copies the address",
    Steps: {
      Open: "Open the mail that the store sent you about your order.",
      Forward: "Forward it to your own Tovo address. Press to copy it:",
      Wait: "That’s all. The order shows up in your list, usually within minutes.",
    },
    OpenEmailApp: "Open your mail",
    LearnMore: "More about tracking",
    MultiEmailClientMessage: "Where do you read your mail?",
    NoEmailClient: "We found no app for mail on this phone.",
  },
};
