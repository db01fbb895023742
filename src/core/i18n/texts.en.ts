export default {
  Common: {
    Ellipsis: "…",
    Sentence: "%{items} and %{last}",
    SentenceComma: ", ",
  },
  Toasts: {
    Error: { Generic: "Something went wrong. Please try again." },
  },
  Pay: {
    HumanReadableMonths: {
      January: "January",
      February: "February",
      March: "March",
      April: "April",
      May: "May",
      June: "June",
      July: "July",
      August: "August",
      September: "September",
      October: "October",
      November: "November",
      December: "December",
    },
  },
};
