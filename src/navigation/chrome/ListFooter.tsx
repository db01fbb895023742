import type { ReactNode } from "react";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import { Box } from "@/shared/components/box/Box";
import { TovoSpinner } from "@/shared/components/buttons/Spinner";
import { AfterInteraction } from "./AfterInteraction";
import { NextPageFooter } from "./NextPageFooter";
import type { NextPage } from "./useNextPage";

interface Props {
  ListFooterComponent?: ReactNode;
  hasNextPage?: boolean;
  isEmpty?: boolean;
  nextPage: NextPage;
}

/** Ends a paged list: says that more is coming, and keeps the last row clear of the tab bar. */
export function ListFooter({ ListFooterComponent, hasNextPage = false, isEmpty = false, nextPage }: Props) {
  const { tabBarHeight } = useBottomTabBarContext();
  return (
    <>
      {ListFooterComponent}
      {hasNextPage && !isEmpty && (
        <NextPageFooter hasFailed={nextPage.hasFailed} onRetry={nextPage.tryAgain}>
          <AfterInteraction>
            <Box marginVertical="space-16">
              <TovoSpinner />
            </Box>
          </AfterInteraction>
        </NextPageFooter>
      )}
      <Box height={tabBarHeight} />
    </>
  );
}
