import { useTovoNavigation } from "@/navigation/useTovoNavigation";

/** Gives the way back for when something is done. The user may have taken it meanwhile. */
export function useLeaveScreen() {
  const navigation = useTovoNavigation();
  return () => {
    if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
  };
}
