export default {
  BottomSheet: {
    HandleA11yLabel: "Sheet handle",
    HandleA11yHint: "Opens or closes the sheet",
  },
  ConfirmationSheet: { CancelText: "Cancel", ConfirmText: "Confirm" },
  Modals: {
    Cancel: "Cancel",
    Close: "Close",
    CloseButtonA11yLabel: "Close",
  },
};
