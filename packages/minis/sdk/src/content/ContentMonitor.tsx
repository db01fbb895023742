import type { ReactNode } from "react";
import { useTovoActions } from "../host/TovoActionsProvider";
import { TrackingPixel } from "../impressions/TrackingPixel";
import { Touchable } from "../views/Touchable";
import { useReportContentImpression } from "./useReportContentImpression";

interface Props {
  publicId: string;
  children?: ReactNode;
}

/** Around what a shopper has made: reports that it was seen, and on a long press asks what is wrong with it. */
export function ContentMonitor({ publicId, children }: Props) {
  const { showFeedbackSheet } = useTovoActions();
  const reportImpression = useReportContentImpression();
  return (
    <TrackingPixel
      id={`gid://tovoapp/MinisContent/${publicId}`}
      minimumViewTime={500}
      onImpression={() => reportImpression({ publicId })}
    >
      {/* Screen readers would not reach what is in it. */}
      <Touchable accessible={false} onLongPress={() => void showFeedbackSheet({ publicId })}>
        {children}
      </Touchable>
    </TrackingPixel>
  );
}
