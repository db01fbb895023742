/**
 * English words for the overlays and the frame, found by their dotted path, such as
 * MinisPlatform.Error.Close. Names in %{} are filled in by the caller and must match what it
 * passes: the guest overlay gives miniName, for example.
 */
export default {
  MinisPlatform: {
    Error: {
      Close: "Close",
      DefaultMessage: "Please try again in a little while.",
      DefaultTitle: "Something went wrong",
      GuestUserMessage: "%{miniName} needs to know who you are. Sign in, then open it again.",
      GuestUserMessageGeneric: "This mini needs to know who you are. Sign in, then open it again.",
      GuestUserTitle: "Sign in first",
      NotFoundMessage: "It may have moved on, or the link has a mistake.",
      NotFoundTitle: "We can’t find this mini",
    },
    Frame: {
      About: "About %{name}",
      Cart: "Open the cart",
      Close: "Close %{name}",
      CloseUnnamed: "Close the mini",
      NoticeRead: "Got it",
    },
  },
  UpgradeRequired: {
    Body1: "This mini was made for a newer version of Tovo.",
    Body2: "Update the app, then open it again.",
  },
};
