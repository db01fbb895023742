import { type ReactNode, useState } from "react";
import { useCurrentPageData } from "@/core/currentPage/context";
import type { PageType } from "@/core/currentPage/pageType";
import { useEventBusConsumer } from "@/core/eventBus";
import { AppThemeProvider, type ForcedTheme } from "./theme";

interface Props {
  children?: ReactNode;
  forceTheme?: ForcedTheme;
  pageTypes?: readonly PageType[];
  /** Given, these alone decide. */
  referralPageTypes?: readonly PageType[];
}

/** Forces the theme while the user is on certain pages, or came from them. */
export function PageAwareAppThemeProvider({ children, forceTheme, pageTypes, referralPageTypes }: Props) {
  const { getPageType, getReferralPageType } = useCurrentPageData();

  const evaluate = () => {
    const holds = referralPageTypes
      ? referralPageTypes.includes(getReferralPageType())
      : pageTypes?.includes(getPageType());
    return holds ? forceTheme : undefined;
  };
  const [forced, setForced] = useState(evaluate);
  useEventBusConsumer({ eventId: "navigation_state_change", observer: () => setForced(evaluate()) });

  return <AppThemeProvider forceTheme={forced}>{children}</AppThemeProvider>;
}
