import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

// The build drops what can't be reached. It sees that only where the condition stands in the same file.
const isPublicBuild =
  process.env.EXPO_PUBLIC_FLAVOUR === "Purple" || process.env.EXPO_PUBLIC_FLAVOUR === "Minis";

/** What only developers open. Public builds don't have it. */
const internal = isPublicBuild
  ? ([] as const)
  : ([
      {
        name: "Developer.Conditioner",
        getComponent: lazyScreen(
          () => import("./conditioner/NetworkConditionerScreen"),
          "NetworkConditionerScreen",
        ),
      },
      {
        name: "Storybook",
        getComponent: lazyScreen(() => import("./gallery/GalleryScreen"), "GalleryScreen"),
      },
    ] as const satisfies readonly StackScreen[]);

/** What staff open in any build. */
const staff = [
  {
    name: "FeaturePreview",
    getComponent: lazyScreen(() => import("./preview/FeaturePreviewScreen"), "FeaturePreviewScreen"),
  },
] as const satisfies readonly StackScreen[];

export default [...internal, ...staff] as const satisfies readonly StackScreen[];
