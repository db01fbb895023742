const dueByHand = {
  Today: "%{amount} is due today",
  Yesterday: "%{amount} was due yesterday",
  Tomorrow: "%{amount} is due tomorrow",
  WithinWeek: "%{amount} is due in %{count} days",
  Other: "%{amount} is due on %{date}",
};
const overdue = {
  Today: "%{amount} was due today",
  Yesterday: "%{amount} is overdue since yesterday",
  Tomorrow: "%{amount} is overdue",
  WithinWeek: "%{amount} is overdue",
  // The number of days is negative here.
  Other: "%{amount} is overdue since %{date}",
};

export default {
  Pay: {
    Name: "Tovo Pay",
    CountryAdjectives: { US: "US", UK: "UK", Canadian: "Canadian" },
    InstallmentCard: { Known: "%{brand} ending in %{lastDigits}", Unknown: "your card", Brand: "card" },
    InstallmentEvents: {
      Automatic: {
        invoice_due: {
          Today: "%{amount} will be paid today with %{card}",
          Yesterday: "%{amount} was due yesterday",
          Tomorrow: "%{amount} will be paid tomorrow with %{card}",
          WithinWeek: "%{amount} will be paid in %{count} days with %{card}",
          Other: "%{amount} will be paid on %{date} with %{card}",
        },
        invoice_overdue: overdue,
      },
      Manual: { invoice_due: dueByHand, invoice_overdue: overdue },
      adjustment: "Refund",
      anyAmount: "Your payment",
      automatic: "Autopay with %{card}",
      charge_off: "Loan closed unpaid",
      chargeback_closed: "Dispute closed",
      chargeback_open: "Payment disputed",
      chargeback_overturned: "Dispute reversed",
      invoice_due: "Due",
      invoice_overdue: "Overdue",
      payment_failed: {
        event: "Failed with %{card}",
        status: "%{amount} couldn’t be paid. Try again, or use another card.",
        withoutCard: "Payment failed",
      },
      payment_paid: "Paid with %{card}",
      payment_processing: "On its way from %{card}",
      purchase_processed: "Purchase",
      purchase_processing: "Purchase being checked",
      purchase_reimbursement: "Paid back to you",
      purchase_reversal: "Purchase canceled",
      refund_failed: "Refund failed",
    },
    InstallmentOrderCard: { OrderNumberTitle: "Order %{orderNumber}" },
    InstallmentsDetails: {
      Title: "Payment plan",
      Timeline: "Payments",
      Pay: "Make a payment",
      Autopay: "Autopay",
      AutopayOff: "Off",
      PartneredWith: "in partnership with",
      Error: {
        Title: "This plan can’t be shown right now",
        Description: "The lender isn’t answering. Your plan goes on as agreed.",
      },
      Lender: {
        Name: "Affirm",
        Title: "Terms and help",
        LoanTerms: "Loan terms",
        WestVirginia: "Credit service agreement",
        Help: "Help with your plan",
        SignIn: "Sign in at Affirm",
        Call: "Call Affirm",
      },
      LoanInfo: {
        loanDetails: "Loan details",
        loanID: "Loan number",
        orderTotal: "Order total",
        APR: "Interest a year (APR)",
        totalInterest: "Total interest",
        totalOfPayments: "Total of payments",
      },
    },
    InstallmentPaymentSuccessful: {
      Automatic: {
        invoice_due: {
          Today: "Your next payment is made automatically today.",
          Yesterday: "Your next payment was due yesterday.",
          Tomorrow: "Your next payment is made automatically tomorrow.",
          WithinWeek: "Your next payment is made automatically in %{count} days.",
          Other: "Your next payment is made automatically on %{date}.",
        },
      },
      Manual: {
        invoice_due: {
          Today: "Your next payment is due today.",
          Yesterday: "Your next payment was due yesterday.",
          Tomorrow: "Your next payment is due tomorrow.",
          WithinWeek: "Your next payment is due in %{count} days.",
          Other: "Your next payment is due on %{date}.",
        },
      },
    },
    InstallmentPaymentStatus: {
      FullyPaidStatusDescription: "All paid. Thank you!",
      PaidLabel: "Paid",
      ProcessingLabel: "Processing",
      RemainingLabel: "Remaining",
      StatusLabel: "Status",
    },
    InstallmentsUnsupportedPaymentCardMessage: {
      CapitalOneCreditCard:
        "Capital One credit cards can’t pay installments. Use another %{countryAdjective} card.",
      ChaseCreditCard: "Chase credit cards can’t pay installments. Use another %{countryAdjective} card.",
      Generic: "Some cards can’t pay installments. Use a %{countryAdjective} debit or credit card.",
      NotADebitCard: "Only debit cards can pay these installments.",
      PrepaidDebitCard: "Prepaid cards can’t pay installments.",
    },
    PaymentStatus: { ProgressBarA11yLabel: "Share that is paid" },
  },
};
