export default {
  Products: {
    Drops: {
      PreregistrationTitle: { Description: "A limited release" },
      Countdown: {
        A11yText: "Opens in %{days} days, %{hours} hours, %{minutes} minutes and %{seconds} seconds",
        TimerDays: "%{days}d",
        TimerHours: "%{hours}h",
        TimerMinutes: "%{minutes}m",
        TimerSeconds: "%{seconds}s",
        Badge: { Drop: "Drop", Live: "Live", Inactive: "Ended" },
      },
      SignIn: { Description: "Sign in so that the store knows who is taking part.", CTA: "Sign in" },
    },
  },
};
