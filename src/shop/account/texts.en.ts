export default {
  AccountV2: {
    BuyerProfileEdit: {
      NameEdit: {
        Title: "What should others call you?",
        Description: "Your name stands beside your reviews and the collections that you make public.",
        Label: "Public name",
        Errors: {
          NameLengthExceeded: "Enter a name of up to 65 characters",
          NameNotAcceptable: "Please choose another name",
        },
      },
      Save: "Save",
    },
  },
};
