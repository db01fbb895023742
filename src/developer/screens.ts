import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  { name: "Storybook", getComponent: lazyScreen(() => import("./gallery/GalleryScreen"), "GalleryScreen") },
] as const satisfies readonly StackScreen[];
