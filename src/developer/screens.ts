import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  { name: "Storybook", getComponent: () => require("./gallery/GalleryScreen").GalleryScreen },
] as const satisfies readonly StackScreen[];
