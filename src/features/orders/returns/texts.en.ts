export default {
  Orders: {
    Return: {
      Item: { one: "%{count} item", other: "%{count} items" },
      Status: {
        Canceled: "Return canceled",
        Closed: "Return finished",
        Declined: "Return declined",
        Open: "Return approved",
        Requested: "Return requested",
      },
      ShortStatus: {
        Canceled: "Canceled",
        Closed: "Finished",
        Declined: "Declined",
        Open: "Approved",
        Requested: "Requested",
      },
      StatusBar: {
        Canceled: "Nothing more to do",
        Closed: "Your money is on its way",
        Declined: "The store said no",
        Open: "The store waits for it",
        Requested: "Waiting for the store",
      },
      StatusPill: { Closed: "Closed", Open: "Open", Pending: "Pending" },
    },
  },
  OrderManagement: {
    StartReturn: { RequestReturnButton: "Start a return", ReturnPolicyButton: "Return policy" },
  },
  ReturnDetails: {
    InfoSection: {
      OpenTitle: "Send it back",
      OpenSubtitle: "The store has written to you how.",
      OpenSubtitleWithEmail: "The store has written to %{checkoutEmail} how.",
      RequestedTitle: "%{rezeName} is looking at it",
      RequestedSubtitle: "You’ll get an answer by email.",
      RequestedSubtitleWithEmail: "You’ll get an answer at %{checkoutEmail}.",
      DeclinedCancelledSubtitle: "The store has written to you why.",
      DeclinedCancelledSubtitleWithEmail: "The store has written to %{checkoutEmail} why.",
    },
    ReturnReason: {
      Reason: "Reason: %{reasonText}",
      Color: "the color",
      Defective: "defective",
      NotAsDescribed: "not as described",
      Other: "something else",
      SizeTooLarge: "too large",
      SizeTooSmall: "too small",
      Style: "the style",
      Unknown: "not said",
      Unwanted: "changed my mind",
      WrongItem: "the wrong item came",
    },
    NonReturnableReason: {
      FinalSale: "Final sale: can’t be returned",
      Other: "Can’t be returned",
      Returned: "Returned already",
      ReturnWindowExpired: "The time for returns is over",
      Unfulfilled: "Hasn’t arrived yet",
    },
  },
};
