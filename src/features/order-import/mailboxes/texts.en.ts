export default {
  Account: {
    AccountDetails: {
      AccountRemoved: "This account is no longer connected.",
      RemoveAccountAlert: {
        Title: "Disconnect this account?",
        Message: "Tovo stops looking for orders in %{email}.",
        Cancel: "Keep it",
        Destructive: "Disconnect",
      },
      NonAutomatableEmailError: {
        Title: "That was another account",
        Message: "Choose %{email} to connect it again.",
        Button: "OK",
      },
      OrderNotFoundAlert: {
        Title: "We couldn’t find that order",
        Message:
          "It may have been confirmed to another address. Connect its mailbox, and the order shows up here.",
        ButtonLabel: "OK",
      },
    },
  },
  EmailAccount: {
    TrustBanner: {
      Verified: "Tovo reads only mail about orders, and never sells it. See %{ctaText}.",
      CTAText: "how order tracking works",
    },
  },
  ProgressiveOnboarding: {
    AutoImportOrdersProfile: {
      Title: "Connected mailboxes",
      Accounts: "Your accounts",
      ConnectTitle: "Every order in one place",
      ConnectMoreTitle: "Connect another mailbox",
      ConnectSubtitle: "Tovo finds your orders in your mail, whichever store they are from.",
      ConnectGmailCTA: "Connect Gmail",
      ConnectOutlookCTA: "Connect Outlook",
      ReconnectGmailCTA: "Reconnect Gmail",
      ReconnectOutlookCTA: "Reconnect Outlook",
      RemoveA11yLabel: "Remove %{account}",
      AccountNames: { Tovo: "Tovo account", GmailInbox: "Gmail", OutlookInbox: "Outlook" },
      InStorePurchase: {
        Title: "In-store purchases",
      },
    },
  },
};
