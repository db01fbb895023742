import { PageType } from "@/core/currentPage/pageType";
import { useConfirmPayPrompt } from "@/features/pay/confirmPrompt/useConfirmPayPrompt";
import { MainNavigator } from "@/navigation/tabs/MainNavigator";

/** The root route "App": the tabs, and what features do as long as the user is inside the app. */
export function TabsScreen() {
  useConfirmPayPrompt(PageType.HomeTab);
  return <MainNavigator />;
}
