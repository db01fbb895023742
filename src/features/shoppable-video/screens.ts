import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  {
    name: "RezeVideo",
    getComponent: () => require("./ShoppableVideoScreen").ShoppableVideoScreen,
    initialParams: { autoReportPageView: false },
    options: { headerShown: false },
  },
] as const satisfies readonly StackScreen[];
