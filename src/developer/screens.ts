import { PageType } from "@/core/currentPage/pageType";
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
        name: "Developer.Benchmark",
        getComponent: lazyScreen(() => import("./samples/sampleViews"), "HomeFeedBenchmarkScreen"),
        initialParams: { pageType: PageType.HomeFeedBenchmark, autoReportPageView: true },
      },
      {
        name: "Developer.Conditioner",
        getComponent: lazyScreen(
          () => import("./conditioner/NetworkConditionerScreen"),
          "NetworkConditionerScreen",
        ),
      },
      {
        name: "Developer.Feed",
        getComponent: lazyScreen(() => import("./feed/FeedStaffSettingsScreen"), "FeedStaffSettingsScreen"),
      },
      {
        name: "Developer.HiddenContent",
        getComponent: lazyScreen(() => import("./feed/UserHiddenContentScreen"), "UserHiddenContentScreen"),
        initialParams: { pageType: PageType.FeedSection, autoReportPageView: true },
      },
      {
        name: "Developer.StaticFeed",
        getComponent: lazyScreen(() => import("./samples/sampleViews"), "StaticFeedRenderer"),
        initialParams: { pageType: PageType.StaticFeedRenderer, autoReportPageView: true },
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
  {
    name: "Staff.DeepLinks",
    getComponent: lazyScreen(() => import("./staff/DeepLinkPlaygroundScreen"), "DeepLinkPlaygroundScreen"),
    initialParams: { pageType: PageType.DeepLinkPlayground, autoReportPageView: true },
  },
  {
    name: "Staff.Flags",
    getComponent: lazyScreen(() => import("./staff/flags/FeatureFlagsScreen"), "FeatureFlagsScreen"),
  },
  {
    name: "Staff.Haptics",
    getComponent: lazyScreen(
      () => import("./staff/HapticFeedbackPlaygroundScreen"),
      "HapticFeedbackPlaygroundScreen",
    ),
  },
  {
    name: "Staff.MiniEntryPoints",
    getComponent: lazyScreen(
      () => import("./staff/minis/MiniAppEntryPointsScreen"),
      "MiniAppEntryPointsScreen",
    ),
  },
  {
    name: "Staff.MiniPreview",
    getComponent: lazyScreen(
      () => import("./staff/minis/MinisEntryPointPreviewScreen"),
      "MinisEntryPointPreviewScreen",
    ),
  },
  {
    name: "Staff.Minis",
    getComponent: lazyScreen(
      () => import("./staff/minis/MiniAppsPlaygroundScreen"),
      "MiniAppsPlaygroundScreen",
    ),
  },
  {
    name: "Staff.Settings",
    getComponent: lazyScreen(() => import("./staff/StaffSettingsScreen"), "StaffSettingsScreen"),
  },
  {
    name: "Staff.Storage",
    getComponent: lazyScreen(() => import("./staff/PersistentStorageScreen"), "PersistentStorageScreen"),
    initialParams: { pageType: PageType.PersistentStorage, autoReportPageView: true },
  },
  {
    name: "Staff.Videos",
    getComponent: lazyScreen(() => import("./staff/VideoEventsScreen"), "VideoEventsScreen"),
  },
] as const satisfies readonly StackScreen[];

export default [...internal, ...staff] as const satisfies readonly StackScreen[];
