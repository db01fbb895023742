export default {
  BuyerAddress: {
    AddAddress: "Add an address",
    Add: {
      Title: "New address",
      StepOneOfTwo: "Step 1 of 2: your address",
      SignupHelp: "This is where your orders go. You can add others later.",
      Save: "Save address",
      Continue: "Continue",
      Added: "Your address is in your wallet",
    },
    EmptyState: {
      Title: "No addresses yet",
      Description: "With an address you see what can be sent to you.",
    },
    ShippingLocationCta: {
      AccessibilityHint: "Changes where this is sent",
      AddressAccessibilityLabel: "Ship to",
      NoAddressLabel: "Add an address",
      ShipTo: "Ship to ",
      Title: "Ship to",
    },
  },
  Pay: {
    ManageShippingAddress: {
      DefaultLabel: "Default",
      MakeDefault: "Make default",
      Delete: "Delete address",
    },
  },
};
