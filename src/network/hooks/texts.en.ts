export default {
  ErrorHandling: {
    Apollo: {
      ServerError: "Something went wrong on our side. Please try again.",
      NetworkConnection: "You seem to be offline. Check your connection and try again.",
    },
  },
};
