// What a lender has its customers read, in made-up words.

const page = (title: string, paragraphs: string[]) =>
  `<h1>${title}</h1>${paragraphs.map((text) => `<p>${text}</p>`).join("")}`;

const loanTerms = (country: string) =>
  page("Loan terms", [
    "You borrow the price of your order and pay it back in the installments that your plan lists.",
    "You can pay early, in part or in full, at any time and without a fee.",
    country === "CA"
      ? "These terms follow the law of the province that you live in."
      : "These terms follow the law of the state that you live in.",
    `Questions? <a href="https://lender.example/help">Ask us</a>.`,
  ]);

/** The documents of a plan. Loans with interest come through a credit service in some states. */
export const disclosuresOf = (country: "US" | "CA", hasInterest: boolean) => [
  {
    type: "payment_authorization_one_time_payment",
    html: disclosure("payment_authorization_one_time_payment"),
  },
  {
    type: country === "CA" ? "loan_terms_decision_ca" : "loan_terms_decision",
    html: loanTerms(country),
  },
  ...(hasInterest && country === "US"
    ? [
        {
          type: "credit_service_organization_agreement_wv",
          html: `<html><body style="font-family: sans-serif; padding: 16px">${page(
            "Credit service agreement",
            [
              "For residents of West Virginia: we arrange this loan for you and take no fee from you for it.",
              "You may end this agreement within three days of the day on which you made it.",
            ],
          )}</body></html>`,
        },
      ]
    : []),
];

/** What the user agrees to before a payment. */
export function disclosure(type: string) {
  return type.includes("autopay")
    ? page("Autopay authorization", [
        "You allow us to charge your card for each installment on the day that it is due.",
        "You can switch this off at any time before the next installment.",
      ])
    : page("Payment authorization", [
        "You allow us to charge your card once, for the amount that you choose.",
        "The payment counts toward your plan on the same day.",
      ]);
}
