import { useState } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { listNameOf } from "@/features/lists/covers/listNameOf";
import { CARD_WIDTH, ProductListCard } from "@/features/lists/covers/ProductListCard";
import type { ListOfProducts } from "@/features/lists/productLists";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";

interface Props {
  lists: readonly ListOfProducts[];
  /** How many have room. */
  itemsPerRow: number;
  /** The row's place among the rows. */
  yPos: number;
  /** Whose profile it is. */
  userHandle: string;
}

export function ProductListItemCardRow({ lists, itemsPerRow, yPos, userHandle }: Props) {
  const navigation = useTovoNavigation();
  const [cellWidth, setCellWidth] = useState(CARD_WIDTH);
  return (
    <HStack gap="space-8" marginBottom="space-8">
      {Array.from({ length: itemsPerRow }, (_, xPos) => {
        const list = lists[xPos];
        return (
          <Box
            key={list?.id ?? "none"}
            flex={1}
            onLayout={({ nativeEvent }) => setCellWidth(nativeEvent.layout.width)}
          >
            {list && (
              <ProductListCard
                list={list}
                width={cellWidth}
                xPos={xPos}
                yPos={yPos}
                pageType={PageType.BuyerProfile}
                disableImageExitAnimation
                onPress={() => {
                  const { publicId } = list;
                  const title = listNameOf(list);
                  if (publicId) navigation.push("ProductListDetails", { publicId, title, userHandle });
                }}
              />
            )}
          </Box>
        );
      })}
    </HStack>
  );
}
