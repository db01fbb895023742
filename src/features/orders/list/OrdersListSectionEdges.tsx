import { useRef } from "react";
import { t } from "@/core/i18n/translator";
import { isNode, type OrdersSection } from "@/features/orders/data/useOrdersListSections";
import { keyOfNode } from "@/features/orders/data/useOrdersPages";
import { Box } from "@/shared/components/box/Box";
import {
  DisappearingView,
  type DisappearingViewHandle,
} from "@/shared/components/disappearing/DisappearingView";
import { SectionHeader } from "@/shared/components/section-header/SectionHeader";
import { Text } from "@/shared/components/text/Text";
import { useSectionDisappearListener } from "./sectionDisappear";

interface HeaderProps {
  section: OrdersSection;
  action?: { text: string; onPress: () => void };
}

/** Leaves with the section's last item. One that fills again has it back. */
function useLeavingEdge({ key, data }: OrdersSection) {
  const ref = useRef<DisappearingViewHandle>(null);
  useSectionDisappearListener(key, () => {
    void ref.current?.disappear();
    return () => ref.current?.appear();
  });
  const [first] = data;
  return { ref, itemId: first && isNode(first) ? keyOfNode(first) : key };
}

export function OrdersListSectionHeaderContainer({ section, action }: HeaderProps) {
  const edge = useLeavingEdge(section);
  const { headerText } = section;
  if (!headerText) return null;
  const accessibilityLabel = t("OrdersList.SectionHeaderA11yLabel", { name: headerText });
  if (action) {
    return (
      <SectionHeader
        title={headerText}
        action={action}
        accessibilityLabel={accessibilityLabel}
        paddingHorizontal="screen-margin"
        paddingBottom="space-12"
      />
    );
  }
  return (
    <DisappearingView {...edge} testID="header-disappearing-view">
      <Box paddingHorizontal="screen-margin" paddingBottom="space-4">
        <Text variant="subtitle" accessibilityRole="header" accessibilityLabel={accessibilityLabel}>
          {headerText}
        </Text>
      </Box>
    </DisappearingView>
  );
}

/** Keeps a section apart from the next. */
export const OrdersListSectionFooterContainer = ({ section }: { section: OrdersSection }) => (
  <DisappearingView {...useLeavingEdge(section)}>
    <Box testID="orders-list-section-spacer" height={24} />
  </DisappearingView>
);
