import type { ReactNode } from "react";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import { Box } from "@/shared/components/box/Box";
import { TovoSpinner } from "@/shared/components/buttons/Spinner";
import { AfterInteraction } from "./AfterInteraction";

interface Props {
  ListFooterComponent?: ReactNode;
  hasNextPage?: boolean;
  isEmpty?: boolean;
}

/** Ends a paged list: says that more is coming, and keeps the last row clear of the tab bar. */
export function ListFooter({ ListFooterComponent, hasNextPage = false, isEmpty = false }: Props) {
  const { tabBarHeight } = useBottomTabBarContext();
  return (
    <>
      {ListFooterComponent}
      {hasNextPage && !isEmpty && (
        <AfterInteraction>
          <Box marginVertical="space-16">
            <TovoSpinner />
          </Box>
        </AfterInteraction>
      )}
      <Box height={tabBarHeight} />
    </>
  );
}
