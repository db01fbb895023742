import { safeFireAndForget } from "@/core/crash/bugsnag";
import { useFeedSectionContext } from "@/features/feed/context/sectionContext";
import type { SectionAction } from "@/features/feed/serverTypes";
import { useFeedAction } from "@/features/feed/useFeedAction";
import { isRezeSubject } from "@/features/feed/vocabulary/sections";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useContextlessEntryPointNavigation } from "@/shop/minis/entry-points/useContextlessEntryPointNavigation";

interface Options {
  action: SectionAction | null | undefined;
  /** Stable. */
  reportPressEvent: () => void;
}

interface OfferedAction {
  /** Videos come without one. */
  text?: string;
  onPress: () => void;
}

/** What a press on the section does; nothing where the app can't do it. */
export function useFeedActionWithMinis({ action, reportPressEvent }: Options): OfferedAction | undefined {
  const navigation = useTovoNavigation();
  const openEntryPoint = useContextlessEntryPointNavigation();
  const { subject } = useFeedSectionContext().trackingValues;
  const link = useFeedAction({
    action: action?.__typename === "ResourceAction" ? action : undefined,
    reportPressEvent,
  });

  switch (action?.__typename) {
    case "MiniVideoCollectionV2EntryPoint":
      return {
        text: action.label?.text ?? "",
        onPress: () => {
          reportPressEvent();
          const owner = isRezeSubject(subject) ? subject.reze : undefined;
          safeFireAndForget(() => openEntryPoint({ entryPoint: action, location: "HOME_FEED", owner }));
        },
      };
    case "RezeVideoCollection": {
      const { videos } = action;
      if (!videos?.[0]?.videoUrl) return undefined;
      const discoveryMethod = "VIDEO_DISCOVERY_METHOD_CLICKED";
      return { onPress: () => navigation.navigate("RezeVideo", { videos, discoveryMethod }) };
    }
    default:
      return link;
  }
}
