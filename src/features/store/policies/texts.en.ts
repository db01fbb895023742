export default {
  Store: {
    Policies: {
      Title: "Policies",
      Shipping: "Shipping policy",
      Refund: "Refund policy",
      TermsOfService: "Terms of service",
      Privacy: "Privacy policy",
      DropInfo: "About this release",
    },
  },
  Products: { Description: "Description" },
};
