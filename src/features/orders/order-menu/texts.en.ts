export default {
  Modals: {
    DeleteOrder: {
      Title: "Delete this order?",
      Body: "It goes from your orders, and you won’t see where it is any more.",
      Cancel: "Keep it",
      Destructive: "Delete",
    },
    DeleteOrderError: {
      Title: "This order can’t be deleted yet",
      Body: "Some of its installments aren’t paid. You can delete it after the last one.",
      Positive: "OK",
    },
  },
  OrderDetails: {
    Delete: "Delete",
    RefundPolicy: "Return policy",
    Order: {
      ArchiveOrder: "Archive",
      UnarchiveOrder: "Take out of the archive",
      OrderUnarchived: "Taken out of the archive",
    },
  },
  OrderFirstOrderDetails: { ReportIssue: "Report a problem with this order" },
  OrderManagement: {
    DeliveryDetailsSection: { Title: "Where it is" },
    Header: { SubtitleWithOrderNumber: "Order %{orderNumber} · %{statusLabel}" },
    OrderDetailsSection: { TrackingNumbers: "Tracking numbers" },
    Overflow: {
      A11yLabel: "More for this order",
      Title: "This order",
      MarkAsDelivered: "Mark as delivered",
      MarkAsDeliveredUndo: "It hasn’t been delivered yet",
      MarkAsPickedUp: "Mark as picked up",
      MarkAsPickedUpUndo: "I haven’t picked it up yet",
      CopyOrderNumber: "Copy the order number",
    },
  },
  Toasts: { MarkedAsPickedUpUndo: "Not picked up yet", Order: { Deleted: "Order deleted" } },
};
