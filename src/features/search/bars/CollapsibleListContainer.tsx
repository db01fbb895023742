import { type ReactNode, useState } from "react";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

interface Props<Item> {
  /** How many show at first. */
  displayNumItems: number;
  data: readonly Item[];
  isLoading: boolean;
  renderListComponent: (items: readonly Item[], isLoading: boolean) => ReactNode;
  /** With the number of all items. */
  renderShowAllTitle: (count: number) => string;
  /** With the number of those that go. */
  renderHideTitle: (count: number) => string;
  /** Whether the user asks for all. */
  toggleCallback?: (isShowingAll: boolean) => void;
}

/** The first items of a list, and a button that shows the others. */
export function CollapsibleListContainer<Item>({
  displayNumItems,
  data,
  isLoading,
  renderListComponent,
  renderShowAllTitle,
  renderHideTitle,
  toggleCallback,
}: Props<Item>) {
  const [isShowingAll, setIsShowingAll] = useState(false);
  const title = isShowingAll
    ? renderHideTitle(data.length - displayNumItems)
    : renderShowAllTitle(data.length);
  const toggle = () => {
    toggleCallback?.(!isShowingAll);
    setIsShowingAll(!isShowingAll);
  };
  return (
    <>
      {renderListComponent(isShowingAll ? data : data.slice(0, displayNumItems), isLoading)}
      {displayNumItems < data.length && (
        <Box paddingHorizontal="screen-margin">
          {isLoading ? (
            <PlaceholderBox height={50} borderRadius="radius-10" />
          ) : (
            <Button variant="tertiary" testID="show-all" text={title} onPress={toggle} />
          )}
        </Box>
      )}
    </>
  );
}
