import { useCallback } from "react";
import { ScrollView } from "react-native";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import type { IconName } from "@/shared/components/icons/types";
import { ListRow } from "@/shared/components/lists/ListRow";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { ContentMarginContainer } from "@/shared/components/small-views/ContentMarginContainer";
import { MIN_BORDER_WIDTH } from "@/shared/components/theme/sizes";

interface StorefrontSheetItem {
  title: string;
  iconName: IconName;
  onPress: () => void;
  accessibilityLabel: string;
}

export const filterEnabled = (
  items: readonly (StorefrontSheetItem & { enabled?: boolean })[],
): StorefrontSheetItem[] => items.flatMap(({ enabled = true, ...item }) => (enabled ? [item] : []));

/** What else can be done with a store's page. `show` gives the function that closes the sheet: items do so. */
export function useStorefrontWebviewSheet() {
  const showSheet = useSheet();
  const show = useCallback(
    ({ title, sheetItems }: { title: string; sheetItems: readonly StorefrontSheetItem[] }) =>
      showSheet(
        (dismiss) => (
          // Very large text needs more room than there is.
          <ScrollView bounces={false} style={{ flexGrow: 0, flexShrink: 1 }}>
            <ContentMarginContainer gap="space-16">
              <StorefrontWebviewSheetItems sheetItems={sheetItems} />
              <Button
                variant="secondary"
                text={t("Modals.Cancel")}
                accessibilityLabel={t("Modals.Close")}
                onPress={() => dismiss()}
              />
            </ContentMarginContainer>
          </ScrollView>
        ),
        { header: { title } },
      ),
    [showSheet],
  );
  return { show };
}

const StorefrontWebviewSheetItems = ({ sheetItems }: { sheetItems: readonly StorefrontSheetItem[] }) => (
  <Box>
    {sheetItems.map(({ title, iconName, onPress, accessibilityLabel }) => (
      <Box key={title} borderColor="border-secondary" borderBottomWidth={MIN_BORDER_WIDTH}>
        <ListRow
          text={title}
          iconName={iconName}
          iconSize="xl"
          textVariant="bodySmall"
          accessibilityLabel={accessibilityLabel}
          hideGutters
          onPress={onPress}
        />
      </Box>
    ))}
  </Box>
);
