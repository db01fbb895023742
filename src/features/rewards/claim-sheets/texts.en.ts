export default {
  TovoCash: {
    CampaignReward: {
      SuccessSheet: {
        Title: "Your cash is here",
        TitleWithAmount: "%{amount} is yours",
        Body: "It’s in your Tovo Cash, ready for your next order.",
        CTA: "Start shopping",
      },
    },
    Collect: {
      Error: {
        Title: "Your cash couldn’t be added",
        Message: "Something went wrong on the way. Please try again, or ask our support.",
        Support: "Support",
        Cancel: "Close",
        Expired: {
          Title: "This voucher has expired",
          Message: "Its cash can’t be collected any more.",
        },
        Claimed: {
          Title: "This voucher has been used",
          Message: "If it was you, the cash is in your balance. If it wasn’t, our support can help.",
        },
      },
    },
  },
};
