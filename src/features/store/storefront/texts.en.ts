export default {
  StorefrontWebview: {
    WebviewFrame: {
      BackA11yLabel: "Back to the previous page",
      ForwardA11yLabel: "Forward to the next page",
      MoreA11yLabel: "More options",
      CloseA11yLabel: "Close",
    },
    Sheet: {
      Reload: "Reload the page",
      Share: "Share the page",
      OpenInBrowser: "Open in your browser",
    },
  },
};
