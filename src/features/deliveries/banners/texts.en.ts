export default {
  DeliveryScreen: {
    DeliveryExceptions: {
      AddressUpdated: {
        Title: "Your address was changed",
        Description: "The carrier has a new address for this package. Check that it’s right.",
      },
      AttemptedDeliveryActionRequired: {
        Title: "You weren’t in",
        Description: "Choose another time or place for the delivery.",
      },
      AttemptedDeliveryRetry: {
        Title: "You weren’t in",
        Description: "The carrier will try again. There’s nothing you need to do.",
      },
      BuyerInformationRequired: {
        Title: "The carrier has a question",
        Description: "Something is missing before the package can go on.",
      },
      CustomsPaymentRequired: {
        Title: "Customs fees to pay",
        Description: "Pay them so that the package can go on.",
      },
      Damaged: {
        Title: "Damaged on its way",
        Description: "The carrier has found damage. The store can help you.",
      },
      DelayAddressAndCustoms: { Title: "Running late", Description: "The address or customs needs a check." },
      DelayCarrierIssues: { Title: "Running late", Description: "The carrier is behind its plan." },
      DelayNoReasonProvided: { Title: "Running late", Description: "The carrier hasn’t said why." },
      DelayProcessingAndClearance: {
        Title: "Running late",
        Description: "The package waits to be sorted or cleared.",
      },
      DelaySchedulingIssues: { Title: "Running late", Description: "The delivery has to be planned anew." },
      Delivered: { Title: "It’s here" },
      DeliveredToFrontDoorOrPorch: { Description: "Left at your front door or porch." },
      DeliveredToMailRoom: { Description: "Left in the mail room." },
      DeliveredToMailbox: { Description: "Left in your mailbox." },
      DeliveredToNeighbor: { Description: "Left with a neighbor." },
      DeliveredToPOBox: { Description: "Left in your PO box." },
      DeliveredToSafeLocation: { Description: "Left in a safe place." },
      DisposedOf: {
        Title: "It couldn’t be delivered",
        Description: "The carrier has disposed of the package.",
      },
      InformativeBannerButton: { Text: "See what to do", VisitCarrier: "Visit the carrier" },
      ParcelAtPickupPoint: { Title: "At a pickup point", Description: "Collect it there when it suits you." },
      PaymentRequired: { Title: "Something to pay", Description: "The carrier waits for a payment." },
      Rerouted: { Title: "On another way", Description: "The carrier sends the package by another route." },
      ReturnedToSender: {
        Title: "On its way back",
        Description: "It couldn’t be delivered and returns to the store.",
      },
      WeatherExceptionBanner: {
        Title: "Held up by the weather",
        Description: "It goes on as soon as it can.",
      },
    },
  },
  DeliveryAttributes: {
    DeliverySignatureRequirement: {
      SignatureRequired: { Text: "Someone has to sign for it" },
      AdultSignatureRequired: { Text: "An adult has to sign for it" },
    },
    ProofOfAge: { Text: "Only for people of %{age} and older" },
    NoNeighborDelivery: { Text: "Not left with neighbors" },
    NamedRecipient: { Text: "Only for the person it’s addressed to" },
    Insured: { Text: "Insured" },
    IdRequired: { Text: "Have your ID ready" },
    DeliveryTimeService: {
      Afternoon: "Afternoon",
      Evening: "Evening",
      Morning: "Morning",
      Saturday: "Saturday",
      Sunday: "Sunday",
      Weekday: "Weekday",
      Weekend: "Weekend",
    },
  },
};
