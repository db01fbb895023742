import { PageType } from "@/core/currentPage/pageType";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";

/** A purchase waits until the user has confirmed their phone number, for which the account has a card. */
export function useEscrowVerificationNotification() {
  const navigation = useTovoNavigation();
  const params = { referralPageType: PageType.PushNotification };
  return () => navigation.navigate("Account", { screen: "Account.Home", params });
}
