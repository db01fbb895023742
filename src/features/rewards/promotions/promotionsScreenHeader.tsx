// TODO(rewards): no screen has a header for a promotion.
import { type ReadonlySignal, signal } from "@preact/signals-react";
import type { ReactNode } from "react";
import type { SharedValue } from "react-native-reanimated";
import type { PageType } from "@/core/currentPage/pageType";

interface PromotionsScreenHeader {
  __typename: "PromotionsScreenHeader";
}

const none = signal<PromotionsScreenHeader | undefined>(undefined);
const unknown = signal("unknown");

export const usePromotionsScreenHeader = (_: { screenName: PageType }) => ({
  promotionsScreenHeader: none as ReadonlySignal<PromotionsScreenHeader | undefined>,
  promotionHandle: unknown as ReadonlySignal<string>,
});

interface WrapperProps {
  scrollY: SharedValue<number>;
  promotionsScreenHeader?: PromotionsScreenHeader;
  promotionHandle: string;
  pageType: PageType;
  children: ReactNode;
}

/** Around a screen whose header a promotion may take. */
export const PromotionsScreenHeaderWrapper = ({ children }: WrapperProps) => children;

export const PromotionsScreenHeaderAnimationProvider = ({ children }: { children: ReactNode }) => children;
