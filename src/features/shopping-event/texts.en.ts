export default {
  ShoppingEvents: {
    CountdownLabels: {
      Hours: "h",
      Minutes: "m",
      Seconds: "s",
      A11yText: "%{hours} hours, %{minutes} minutes and %{seconds} seconds left",
    },
    Card: { A11yLabel: "%{title} shopping event" },
    TopBanner: { VideoBackground: { A11yLabel: "Video behind the event" } },
    Giveaway: { Claim: "Claim" },
    DayLabels: {
      Short: "Ends %{day}",
      Long: "Ends %{day}, %{time}",
    },
  },
};
