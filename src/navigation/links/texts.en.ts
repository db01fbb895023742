export default {
  Handoff: { Default: { Title: "Continue in Tovo" } },
  Toasts: {
    Error: { FailedDeeplinkNavigation: "We couldn’t open that link." },
  },
};
