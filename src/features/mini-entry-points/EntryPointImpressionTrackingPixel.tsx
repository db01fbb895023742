import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { useQuillet } from "@/analytics/useQuillet";
import { useEntryPointTrackingData } from "./entryPointReports";

interface Props {
  /** Among the entry points of its page: one mini can have several there. */
  position?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Around the view of an entry point: reports once that the user has seen it. */
export function EntryPointImpressionTrackingPixel({ position = 0, ...pixel }: Props) {
  const { miniHandle, ...tracked } = useEntryPointTrackingData();
  const { reportEvent } = useQuillet();
  const id = `${miniHandle}_${tracked.entryPointLocation}`;
  return (
    <TrackingPixel
      {...pixel}
      id={position ? `${id}_${position}` : id}
      onImpression={() => reportEvent({ type: "minis_impression", miniId: miniHandle, ...tracked })}
    />
  );
}
