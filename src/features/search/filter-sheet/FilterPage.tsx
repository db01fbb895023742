import type { ReactNode } from "react";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { HIT_SLOP_10 } from "@/shared/components/layout/metrics";
import { HStack } from "@/shared/components/layout/Stack";
import { FloatingSheetFooter } from "@/shared/components/sheets/FloatingSheetFooter";
import { SheetHeader } from "@/shared/components/sheets/SheetHeader";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import type { FiltersState } from "../filters/filtersState";
import type { FilterRoute, FilterRouteParams } from "./routes";
import { useFilterResetButton } from "./useFilterResetButton";
import { useFilters } from "./useFilters";

interface Props {
  routeName: FilterRoute;
  params?: FilterRouteParams;
  defaultFilters?: FiltersState;
  /** Absent on the sheet's first page. */
  goBack?: () => void;
  onDone: (filters: FiltersState) => void;
  onCancel: () => void;
  children: ReactNode;
}

/** What all pages of the sheet have around them. */
export function FilterPage({ routeName, params, defaultFilters, goBack, onDone, onCancel, children }: Props) {
  const { filters, isValid } = useFilters();
  const resetButton = useFilterResetButton({ routeName, keyPath: params?.keyPath, defaultFilters });
  const title = params?.parentCategory?.name ?? params?.config?.title ?? t("Filters.Title");
  return (
    <Box flex={1} backgroundColor="bg-fill-float">
      <SheetHeader
        title={goBack ? <TitleWithWayBack title={title} goBack={goBack} /> : title}
        titleNumLines={1}
        onClose={onCancel}
      />
      <Box flex={1}>{children}</Box>
      <FloatingSheetFooter
        secondaryButton={resetButton}
        primaryButton={{
          testID: "DONE_BUTTON",
          text: t("Filters.Footer.ShowResultsCTA"),
          inactive: !isValid,
          onPress: () => onDone(filters),
        }}
      />
    </Box>
  );
}

const TitleWithWayBack = ({ title, goBack }: { title: string; goBack: () => void }) => (
  <HStack alignItems="center" gap="space-12">
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={t("Header.BackA11yLabel")}
      hitSlop={HIT_SLOP_10}
      onPress={goBack}
    >
      <Icon name="arrow-left" size="l" />
    </Touchable>
    <Box flex={1}>
      <Text variant="sectionTitle" numberOfLines={1} accessibilityRole="header">
        {title}
      </Text>
    </Box>
  </HStack>
);
