export default {
  Packages: {
    AddPackage: {
      Title: "Add a package",
      TrackingNumber: "Tracking number",
      FindInMail: "Find the number in your mail",
      Carrier: "Carrier",
      UnknownNumber: "We can’t tell whose number this is. Type the carrier’s name.",
      NoSuchCarrier: "We know no carrier of that name.",
      PostalCode: "Postal code it goes to",
      Name: "Name (optional)",
      Add: "Add package",
      PackageAdded: "Your package was added.",
      PackageAlreadyTracked: "You follow this package already.",
      ViewPackage: "View",
    },
    EditPackage: { Title: "Edit the package", Save: "Save", Saved: "Your changes were saved." },
  },
  ProgressiveOnboarding: {
    UpsellWarning: { SignUpAddDelivery: "Let packages come by themselves" },
  },
};
