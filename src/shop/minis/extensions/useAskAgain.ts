import type { OperationVariables } from "@apollo/client";
import { NavigationContext } from "@react-navigation/native";
import { useContext, useEffect } from "react";
import { askUntilAnswered } from "@/network/hooks/askUntilAnswered";
import type { QuerySignals } from "@/network/hooks/QuerySignals";

/**
 * For what a page is whole without: nobody sees that it is missing, and would try again. Asks after the first failure
 * until an answer comes, and after a later one when the user comes back to the page.
 */
export function useAskAgain<Data, Variables extends OperationVariables>(
  query: QuerySignals<Data, Variables>,
) {
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    let isOpen = true;
    let hasFailed = false;
    const ask = async () => {
      if (isOpen && query.error.peek()) await query.refetch();
    };
    const ends = [
      query.error.subscribe((error) => {
        if (!error || hasFailed) return;
        hasFailed = true;
        void askUntilAnswered(ask);
      }),
      navigation?.addListener("focus", () => void ask().catch(() => undefined)),
    ];
    return () => {
      isOpen = false;
      for (const end of ends) end?.();
    };
  }, [query, navigation]);
}
