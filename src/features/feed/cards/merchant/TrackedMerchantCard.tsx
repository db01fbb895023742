import { useMemo, useRef } from "react";
import type { HostInstance } from "react-native";
import { useActions } from "@/core/state/hooks";
import {
  RezeImpression,
  type RezeImpressionProps,
  useReportRezeAdPress,
} from "@/features/feed/ads/RezeImpression";
import { normalizeTovoCashIncentiveV2 } from "@/features/feed/incentives/normalizeTovoCashIncentive";
import { CardSize } from "@/features/feed/sizes/cardSize";
import { registerZoomTransitionSource } from "@/navigation/stacks/zoomTransition";
import { Box } from "@/shared/components/box/Box";
import { MerchantCard, type MerchantCardProps } from "./MerchantCard";

type Props<EventData extends object> = Omit<MerchantCardProps, "variant" | "incentive" | "onPress" | "xPos"> &
  RezeImpressionProps<EventData> & {
    onPress: (rezeId: string, xPos: number) => void;
    size?: CardSize;
  };

const variants: { readonly [Size in CardSize]?: MerchantCardProps["variant"] } = {
  [CardSize.FULLWIDTH]: "fullWidth",
  [CardSize.XL]: "fullWidth",
  [CardSize.LOGO]: "logo",
  [CardSize.XS]: "logo",
  [CardSize.S]: "square",
  [CardSize.COMPACT]: "square",
  [CardSize.XXS]: "compactFullWidth",
};

/** A store's card that reports when it is seen, and its advertisement if the store pays for its place. */
export function TrackedMerchantCard<EventData extends object>({
  trackingId,
  eventData,
  onView,
  onPress,
  resetImpressionOnNavigationBlur,
  size,
  ...card
}: Props<EventData>) {
  const { reze, xPos, yPos } = card;
  const view = useRef<HostInstance>(null);
  const { reportAdPress } = useReportRezeAdPress(reze);
  const incentive = useMemo(
    () => normalizeTovoCashIncentiveV2(reze.tovoCashIncentive),
    [reze.tovoCashIncentive],
  );
  const { send } = useActions(() => ({
    press(rezeId: string) {
      registerZoomTransitionSource(view);
      reportAdPress();
      onPress(rezeId, xPos);
    },
  }));

  return (
    <RezeImpression {...{ reze, trackingId, eventData, onView, resetImpressionOnNavigationBlur, xPos, yPos }}>
      {/* Not in the card, which a long press draws a second time. */}
      <Box ref={view}>
        <MerchantCard
          {...card}
          variant={(size && variants[size]) ?? "default"}
          incentive={incentive}
          onPress={send.press}
        />
      </Box>
    </RezeImpression>
  );
}
