import type { StackScreenName } from "@/navigation/stacks/registry";

interface Tool {
  screen: StackScreenName;
  text: string;
  params?: object;
}

/** What "Staff.Settings" leads to, from the top down. It leaves out what the build doesn't have. */
export const tools: readonly Tool[] = [{ screen: "Storybook", text: "Gallery" }];
