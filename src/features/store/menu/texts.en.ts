export default {
  DynamicStore: {
    Contact: { Title: "Contact" },
    Policies: { Title: "Policies" },
    Report: { Title: "Report store" },
    Reviews: { Title: "Reviews" },
    VisitOnlineStore: { Title: "Visit online store" },
  },
  Store: { OrderHistory: { Title: "Your orders" } },
};
