import type { ReactElement } from "react";
import { VStack } from "@/shared/components/layout/Stack";
import { Shelf, type ShelfProps } from "@/shared/components/shelf/Shelf";
import { ScreenWidthContainer } from "@/shared/components/small-views/ScreenWidthContainer";
import { Text } from "@/shared/components/text/Text";

interface Props<Item> extends Pick<ShelfProps<Item>, "data" | "keyExtractor" | "renderItem"> {
  title?: string | null;
}

/** Results side by side, from one side of the screen to the other. */
export const ModuleShelf = <Item,>({ title, ...shelf }: Props<Item>): ReactElement => (
  <ScreenWidthContainer>
    <VStack gap="space-12">
      {!!title && (
        <Text
          variant="subtitle"
          accessibilityRole="header"
          numberOfLines={1}
          marginHorizontal="screen-margin"
        >
          {title}
        </Text>
      )}
      <Shelf initialNumToRender={3} {...shelf} />
    </VStack>
  </ScreenWidthContainer>
);
