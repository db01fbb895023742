import { type ReadonlySignal, useComputed } from "@preact/signals-react";
import type { ReactNode } from "react";
import { Dimensions } from "react-native";
import { EmptyViewFeedContext } from "@/features/feed/cards/small/emptyViewContext";
import type { FeedSection } from "@/features/feed/types";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";

const CONNECT_ACCOUNT = "connect_account";
/** Beside these two the feed shows nothing. */
const NOT_RELEVANT = [CONNECT_ACCOUNT, "active_deliveries_empty_state"];
/** In points. */
const CONNECT_ACCOUNT_HEIGHT = 140;
/** Of the free height. */
const SHARE_ABOVE = 0.2;

const { height: windowHeight } = Dimensions.get("window");

interface Props {
  sections: ReadonlySignal<readonly FeedSection[] | undefined>;
  children: ReactNode;
}

/** Sets the feed's empty view a little lower where it stands alone. */
export function TrackingEmptyViewFeedProvider({ sections, children }: Props) {
  const { tabBarHeight } = useBottomTabBarContext();
  const placement = useComputed(() => {
    const ids = (sections.value ?? []).map(({ metadata }) => metadata?.sectionId ?? "");
    if (ids.some((id) => !NOT_RELEVANT.includes(id))) return {};
    const taken = ids.includes(CONNECT_ACCOUNT) ? CONNECT_ACCOUNT_HEIGHT : 0;
    return { marginTop: SHARE_ABOVE * (windowHeight - tabBarHeight - taken) };
  });
  return <EmptyViewFeedContext value={placement}>{children}</EmptyViewFeedContext>;
}
