import type { ReactNode } from "react";

export type ToastType = "info" | "feedback" | "error" | "cta" | "cta-error" | "custom" | "hide";

/** What a caller says of its toast; the texts are translated already. */
export interface ToastContent {
  /** With views in it, such as a link, it needs an `a11yAnnouncementText`. */
  text: ReactNode;
  subtext?: string;
  /** Milliseconds; "persist" stays until the toast is replaced, hidden or acted on. */
  duration?: number | "persist";
  ctaText?: string;
  onCta?: () => void;
  /** Points that the button may take of the toast's width. */
  ctaMaxWidth?: number;
  /** Said by screen readers instead of `text`. */
  a11yAnnouncementText?: string;
  onToastHidden?: () => void;
  /** Drawn in place of the texts by a "custom" toast. */
  content?: ReactNode;
}

export type ToastDescription = { isMiniAppToast: boolean } & (
  | ({ type: Exclude<ToastType, "hide"> } & ToastContent)
  | ({ type: "hide" } & Partial<ToastContent>)
);

declare module "@/core/state/sharedState" {
  interface SharedSlots {
    /** Written by `useToast`, shown and emptied by the toast host. */
    toastDescription: ToastDescription | null;
  }
}
