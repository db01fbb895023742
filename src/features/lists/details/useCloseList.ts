import { useActions } from "@/core/state/hooks";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";

/** Gives what leaves the page of a list that the user no longer has. */
export function useCloseList() {
  const navigation = useTovoNavigation();
  const { send } = useActions(() => ({
    close() {
      // They may have gone on while the server was asked.
      if (!navigation.isFocused()) return;
      if (navigation.canGoBack()) navigation.goBack();
      else navigation.navigate("Favorites");
    },
  }));
  return send.close;
}
