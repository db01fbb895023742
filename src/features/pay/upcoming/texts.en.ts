const due = {
  Today: "Due today",
  Yesterday: "Was due yesterday",
  Tomorrow: "Due tomorrow",
  WithinWeek: "Due in %{count} days",
  Other: "Due on %{date}",
};

export default {
  Account: {
    UpcomingPayments: {
      Title: "Upcoming payments",
      ViewAll: "View all",
      Error: "Your payments didn’t load.",
      Unavailable: "Your payments can’t be shown right now. Your plans go on as agreed.",
      Retry: "Try again",
      Empty: { Title: "Nothing to pay", Description: "Orders that you pay in installments appear here." },
      repayment_progress: "Payment %{current} of %{total}",
      Manual: { due },
      Automatic: {
        due: {
          Today: "Autopay today",
          Yesterday: "Autopay was due yesterday",
          Tomorrow: "Autopay tomorrow",
          WithinWeek: "Autopay in %{count} days",
          Other: "Autopay on %{date}",
        },
      },
      charged_off: "Closed unpaid",
      disputed: "In dispute",
      due: "Due",
      overdue: "Overdue",
      pending: "Being checked",
      pending_payment: "Payment on its way",
      refunded: "Refunded",
      settled: "Paid",
      voided: "Canceled",
    },
  },
};
