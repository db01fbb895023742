import { useId, useRef } from "react";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import {
  DisappearingView,
  type DisappearingViewHandle,
} from "@/shared/components/disappearing/DisappearingView";
import { ErrorView } from "@/shared/components/error-views/ErrorView";
import { NextPageError } from "@/shared/components/error-views/NextPageError";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { VStack } from "@/shared/components/layout/Stack";
import { ListRow } from "@/shared/components/lists/ListRow";
import { SwipeActionButton } from "@/shared/components/swipeable/SwipeActionButton";
import { SwipeableActions } from "@/shared/components/swipeable/SwipeableActions";

const nothing = () => undefined;

/** What stands in the place of contents that failed, and rows that leave. */
export default function StatesGallery() {
  const row = useRef<DisappearingViewHandle>(null);
  return (
    <VStack backgroundColor="bg" paddingVertical="section-gap" gap="section-gap">
      <QueryErrorView refetch={nothing} />
      <ErrorView title="No shops here yet" hideDescription callToAction={{ onPress: nothing }} />
      <NextPageError refetch={nothing} />
      <Box>
        <DisappearingView ref={row}>
          <SwipeableActions
            namespace="gallery"
            id={useId()}
            rightNode={
              <SwipeActionButton
                iconName="delete"
                text="Remove"
                width={80}
                onPress={() => row.current?.disappear()}
              />
            }
          >
            <ListRow text="Swipe me to the left" />
          </SwipeableActions>
        </DisappearingView>
        <ListRow text="The row below it" />
        <Box padding="screen-margin">
          <Button variant="outlined" text="Bring it back" onPress={() => row.current?.appear()} />
        </Box>
      </Box>
    </VStack>
  );
}
