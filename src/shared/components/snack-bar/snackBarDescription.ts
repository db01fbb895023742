export interface SnackBarDescription {
  title?: string;
  body?: string;
  productImageUri?: string;
  productImageAltText?: string;
  ctaText?: string;
  ctaAccessibilityLabel?: string;
  onCtaPress?: () => void;
  /** A press on the bar itself. */
  onPress?: () => void;
  /** Milliseconds. */
  duration?: number;
}

declare module "@/core/state/sharedState" {
  interface SharedSlots {
    /** Written by `useSnackBar`, shown by the snack-bar host and emptied when the bar has gone. */
    snackBarDescription: SnackBarDescription | undefined;
  }
}
