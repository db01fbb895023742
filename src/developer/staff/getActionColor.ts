/** The first that occurs in an action's name counts: "UNMUTED" has "MUTED" in it. */
const colors = [
  ["STARTED", "#4CAF50"],
  ["ENDED", "#9C27B0"],
  ["PAUSED", "#FF9800"],
  ["RESUMED", "#2196F3"],
  ["EXITED", "#F44336"],
  ["SKIPPED", "#F44336"],
  ["UNMUTED", "#00BCD4"],
  ["MUTED", "#757575"],
] as const;

/** Tells what happened to a video at a glance. */
export const getActionColor = (actionName: string): string =>
  colors.find(([part]) => actionName.includes(part))?.[1] ?? "#666666";
