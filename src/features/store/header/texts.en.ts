export default {
  Store: {
    VisitOnlineStore: "Visit online store",
    VisitOnlineStoreA11yHint: "Visit the online store of %{rezeName}",
  },
};
