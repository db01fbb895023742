export default {
  Toasts: {
    Error: { FailedDeeplinkNavigation: "We couldn't open that link." },
  },
};
