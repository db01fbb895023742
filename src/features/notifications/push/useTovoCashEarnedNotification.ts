import { useApolloClient } from "@apollo/client/react";
import { PageType } from "@/core/currentPage/pageType";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { refreshCash } from "@/shop/rewards/refreshCash";
import type { FormattedNotification } from "./formattedNotification";

/** A purchase has brought the user cash. */
export function useTovoCashEarnedNotification() {
  const client = useApolloClient();
  const navigation = useTovoNavigation();
  return ({ foreground }: FormattedNotification) => {
    void refreshCash(client);
    if (foreground) return;
    navigation.navigate("TovoCash.Activity", { referralPageType: PageType.PushNotification });
  };
}
