export default {
  DeliveryScreen: {
    Header: {
      OverflowMenu: {
        ButtonA11yLabel: "More for this package",
        Header: "This package",
        Items: {
          ContactStore: "Contact %{rezeName}",
          Edit: "Edit the tracking details",
          MarkAsArchived: "Archive",
          MarkAsUnarchived: "Take out of the archive",
          MarkAsDelivered: "Mark as delivered",
          MarkAsDeliveredUndo: "It hasn’t been delivered yet",
          MarkAsPickedUp: "Mark as picked up",
          MarkAsPickedUpUndo: "I haven’t picked it up yet",
          ReportingIncorrectInformation: "Something’s wrong here",
          ContactCarrier: "Call the carrier",
          Delete: {
            Text: "Delete",
            Dialog: {
              Title: "Delete this package?",
              Body: "You won’t see where it is any more.",
              Cancel: "Keep it",
              Destructive: "Delete",
            },
          },
        },
      },
    },
  },
  TrackerScreen: {
    MarkAsDelivered: "Mark as delivered",
    MarkAsDeliveredUndo: "It hasn’t been delivered yet",
    MarkAsPickedUp: "Mark as picked up",
    MarkAsPickedUpUndo: "I haven’t picked it up yet",
    EditPackage: "Edit the tracking details",
    ReportIncorrectInformation: "Something’s wrong here",
  },
};
