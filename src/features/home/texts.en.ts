export default {
  Home: {
    TovoLogoTitle: "Tovo",
    AccountButtonA11yLabel: "Account",
    UnreadNotifications: "%{count} new",
  },
};
