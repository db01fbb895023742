export default {
  SectionFooter: {
    ActionA11yLabel: "%{sectionFooterTitle}",
    ActionA11yHint: "Opens %{title}",
  },
  Timestamp: {
    JustNow: "Just now",
    MinutesAgo: "%{minutes} min ago",
    HourAgo: "1 hour ago",
    HoursAgo: "%{hours} hours ago",
  },
};
