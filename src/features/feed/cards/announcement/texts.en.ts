export default {
  Announcements: {
    ButtonA11yLabel: "%{text}",
    DismissA11yLabel: "Dismiss",
  },
};
