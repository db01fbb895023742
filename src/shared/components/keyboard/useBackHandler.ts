import { useEffect } from "react";
import { type BackPressHandler, onBackButton } from "@/platform/backButton";

/**
 * Hears every press of Android's back button while the caller is mounted; `true` keeps it from all others. A new
 * handler goes before those that came earlier: keep its identity unless it should.
 */
export function useBackHandler(handler: BackPressHandler) {
  useEffect(() => onBackButton(handler), [handler]);
}
