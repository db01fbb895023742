import type { ComponentType, ReactNode } from "react";
import { type MiniNavigationError, useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import {
  MiniConsentErrorOverlay,
  MiniGuestUserErrorOverlay,
  MiniNotFoundOverlay,
  MiniUpgradeOverlay,
} from "./overlays";

const overlays: Readonly<Record<MiniNavigationError, ComponentType>> = {
  consentError: MiniConsentErrorOverlay,
  guestUser: MiniGuestUserErrorOverlay,
  miniNotFound: MiniNotFoundOverlay,
  platformIncompatible: MiniUpgradeOverlay,
};

interface Props {
  /** Nobody knows yet whether the mini can run. */
  isLoading?: boolean;
  children: ReactNode;
}

/** The mini, or why it can't run. */
export function MiniNavigationWrapper({ isLoading = false, children }: Props) {
  const { navigationError } = useMiniAppContext(true);
  if (isLoading) return null;
  const Overlay = navigationError && overlays[navigationError];
  return Overlay ? <Overlay /> : children;
}
