export default {
  DeliveryScreen: {
    NotFound: {
      Title: "This package isn’t here",
      Description: "It may belong to another account, or have been removed.",
    },
  },
  OrderManagement: { OrderDetailsSection: { Products: "In this package" } },
  Orders: { Progress: "Progress: %{status}" },
  Toasts: {
    Package: { Archived: "Archived", Unarchived: "Taken out of the archive", Deleted: "Package deleted" },
  },
};
