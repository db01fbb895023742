import type { ReactNode } from "react";
import { useTovoActions } from "../host/TovoActionsProvider";
import { TrackingPixel } from "./TrackingPixel";

interface Props {
  productId: string;
  /** The part of the mini that shows it. */
  sectionId?: string;
  disabled?: boolean;
  children?: ReactNode;
}

/** Tells the app that the shopper has seen a product. */
export function ProductTrackingPixel({ productId, sectionId, disabled = false, children }: Props) {
  const { productRecommendationImpression } = useTovoActions();
  if (disabled) return children;
  return (
    <TrackingPixel
      id={productId}
      minimumViewTime={500}
      onImpression={() => void productRecommendationImpression({ productId, sectionId })}
    >
      {children}
    </TrackingPixel>
  );
}
