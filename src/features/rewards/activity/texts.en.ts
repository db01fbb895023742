export default {
  TovoCash: {
    ActivityRefresh: {
      Title: "Tovo Cash",
      HowItWorks: "How Tovo Cash works",
      ActivityList: {
        Item: {
          Title: { Earned: "Earned", Expired: "Expired", Reversed: "Refunded", Spent: "Spent" },
          Detail: {
            BuyerCompensation: "To make up for an order · %{formattedDate}",
            Credited: "Credit from %{rezeName} · %{formattedDate}",
            Earned: "Cash back · %{formattedDate}",
            EarnedMerchant: "%{rezeName} · %{formattedDate}",
            EarnedMerchantCashbackPromotion:
              "%{rezeName} · %{formattedCashbackPercentage} back · %{formattedDate}",
            EmployeeCompensation: "From the Tovo team · %{formattedDate}",
            ExpiredPromotion: "Gift · %{formattedDate}",
            Gifted: "Gift from Tovo · %{formattedDate}",
            Pending: "Pending",
            PendingMerchant: "%{rezeName} · Pending",
            Redeemed: "%{rezeName} · %{formattedDate}",
            Refunded: "%{rezeName} · %{formattedDate}",
          },
          ExpiresAt: {
            Today: "Ends today",
            Single: "%{numOfDays} day left",
            Multiple: "%{numOfDays} days left",
          },
        },
      },
      ActivityItemSheet: {
        Title: {
          ReceivedAmount: "You received %{formattedAmount}",
          ClaimedAmount: "You claimed %{formattedAmount}",
        },
        Body: {
          ClaimedGift: "A gift from Tovo, for any order you pay with Tovo Cash.",
          Expired: "It ended on %{formattedExpirationDate}.",
          SpendItByDate: "Spend it by %{formattedExpirationDate}.",
        },
        CallToAction: { text: "Got it", a11yLabel: "Got it, close" },
      },
      ExpirationSheet: {
        Title: "Some cash has ended",
        Body: "Tovo Cash can be spent for a while. What is left after its last day leaves your balance.",
        LastDay: "Gifts show here how many days they have left.",
        Soon: "What ends within the next days stands below your balance.",
      },
      CarouselEducationalSheet: {
        Earning: {
          Title: "Earn as you shop",
          Description: "Pay for an order in Tovo, and part of it comes back to you as cash.",
        },
        Redemption: {
          Title: "Spend it like money",
          Description: "Use your Tovo Cash at the checkout of your next order.",
        },
        Expiration: {
          Title: "Keep an eye on the date",
          Description:
            "Cash can be spent for %{defaultTovoCashExpirationDays} days, unless it says otherwise.",
        },
      },
      ActivityEmptyState: {
        Slide1: {
          Title: "Your Tovo Cash starts here",
          Description: "Whatever you earn and spend will show on this page.",
        },
        Slide2: { Title: "Shop and earn", Description: "Part of each order you pay for in Tovo comes back." },
        Slide3: {
          Title: "Pay less next time",
          DescriptionV2: "Take your cash off any order at the checkout.",
        },
        StartShopping: "Start shopping",
      },
      Slides: { Next: "Next", Done: "Got it" },
      BalanceCard: {
        Title: "Your balance",
        ExpiringCash: { Line: "%{formattedAmount} ends %{when}", Today: "today", Tomorrow: "tomorrow" },
      },
    },
  },
};
