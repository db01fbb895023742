import type { StackScreenName } from "@/navigation/stacks/registry";

interface Tool {
  screen: StackScreenName;
  text: string;
}

/** What "Staff.Settings" leads to, from the top down. It leaves out what the build doesn't have. */
export const tools: readonly Tool[] = [
  { screen: "Staff.Flags", text: "Feature flags" },
  { screen: "Staff.Storage", text: "Persistent storage" },
  { screen: "Staff.DeepLinks", text: "Links" },
  { screen: "Staff.Minis", text: "Minis" },
  { screen: "Staff.MiniEntryPoints", text: "Entry points of minis" },
  { screen: "Staff.MiniPreview", text: "Entry point preview" },
  { screen: "Staff.Videos", text: "Video events" },
  { screen: "Staff.Haptics", text: "Haptics" },
  { screen: "Developer.Feed", text: "Feeds" },
  { screen: "Developer.Conditioner", text: "Network conditioner" },
  { screen: "Storybook", text: "Gallery" },
];
