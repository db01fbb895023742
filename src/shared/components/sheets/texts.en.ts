export default {
  BottomSheet: {
    HandleA11yLabel: "Sheet handle",
    HandleA11yHint: "Opens or closes the sheet",
  },
  Modals: {
    Cancel: "Cancel",
    Close: "Close",
    CloseButtonA11yLabel: "Close",
  },
};
