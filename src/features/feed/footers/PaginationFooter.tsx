import { PaginationFooterDisplayOption, PaginationTextColor } from "@app/schema";
import { useState } from "react";
import { useFeedSectionContext } from "@/features/feed/context/sectionContext";
import type { SectionFooterProps } from "@/features/feed/registry";
import { useFeedTracking } from "@/features/feed/tracking/useFeedTracking";
import { showQueryError } from "@/network/hooks/showQueryError";
import { Button } from "@/shared/components/buttons/Button";
import { serverButtonMap } from "@/shared/components/buttons/serverButtonMap";
import { Divider } from "@/shared/components/layout/Divider";
import { VStack } from "@/shared/components/layout/Stack";
import { useFetchMoreItems } from "./useFetchMoreItems";

const variants: typeof serverButtonMap = { ...serverButtonMap, BORDERLESS: "borderless" };

/** Brings the section's next cards, and after the last ones its first. */
export function PaginationFooter({
  footer: { nextLabel, prevLabel, displayHints },
}: SectionFooterProps<"PaginationSectionFooter">) {
  const { sectionId, pageInfo } = useFeedSectionContext().trackingValues;
  const { sectionFooterPressed } = useFeedTracking();
  const { fetchMoreItems } = useFetchMoreItems(sectionId);
  // The list reuses its rows, and another section's footer must not wait for this one's cards.
  const [loadingId, setLoadingId] = useState<string>();

  const label = pageInfo?.hasNextPage ? nextLabel : prevLabel;
  if (!pageInfo || !label) return null;

  const press = async () => {
    setLoadingId(sectionId);
    try {
      await fetchMoreItems(pageInfo.endCursor);
    } catch (error) {
      showQueryError(error);
    }
    setLoadingId((current) => (current === sectionId ? undefined : current));
    sectionFooterPressed();
  };
  const hasLine = displayHints?.options?.includes(PaginationFooterDisplayOption.DIVIDER_LINE);
  return (
    <VStack gap="space-8">
      {hasLine && <Divider variant="list_divider" />}
      <Button
        size={hasLine ? "s" : "m"}
        titleSize="m"
        variant={variants[displayHints?.buttonVariant ?? ""] ?? "outlined"}
        color={displayHints?.textColor === PaginationTextColor.TEXT ? "text" : undefined}
        text={label}
        loading={loadingId === sectionId}
        onPress={press}
        testID="SECTION_FOOTER_PAGINATION_ACTION"
      />
    </VStack>
  );
}
