export default {
  Pay: {
    InstallmentsPaymentSettings: {
      Title: "Autopay",
      Toggle: "Pay automatically",
      OnCaption: "Each installment is paid with your card on the day it’s due.",
      OnCaptionDebit: "Each installment is paid with your card on the day it’s due, with its interest.",
      OffCaptionLineOne: "Never miss an installment: let your card pay them on the day they’re due.",
      OffCaptionLineTwo: "You can switch this off at any time.",
      AutomaticPaymentsAuthorization: "automatic payments authorization",
      Disclaimer: {
        US: "With autopay on you agree to the %{automaticPaymentsAuthorization}.",
        GB: "With autopay on you agree to the %{automaticPaymentsAuthorization}.",
        CA: "With autopay on you allow the lender to charge your card for each installment.",
      },
      DisableActionsBanner: "Your cards couldn’t be loaded. Come back later to choose one.",
      NoCard: "Add a card that can pay installments first.",
      EnableError: "Autopay couldn’t be set up. Try again, or use another card.",
      DisableError: "Autopay couldn’t be switched off. Try again.",
    },
  },
};
