export default {
  AccountV2: {
    BuyerProfile: {
      Title: "Public profile",
      Edit: "Edit profile",
      OwnNameless: "Add your name",
      Nameless: "Someone on Tovo",
      EmptyState: {
        Title: "Others see nothing here yet. Make a collection to share what you like.",
        CTA: "Create a collection",
        LearnMore: "About public profiles",
        OfOthers: "No collections yet",
      },
      ErrorState: {
        Title: "This profile can’t be shown",
        Description: "It may be gone. Please try again in a moment.",
      },
    },
    BuyerProfileEdit: {
      Title: "Edit profile",
      AvatarEdit: { CTA: "Edit photo" },
      BioEdit: {
        Label: "About you",
        Errors: {
          BioLengthExceeded: "Enter up to 150 characters",
          BioNotAcceptable: "Please say it in another way",
        },
      },
    },
  },
};
