import type { ReactNode } from "react";
import { t } from "@/core/i18n/translator";
import type { EntryPointContextValue } from "@/features/mini-entry-points/context";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Text } from "@/shared/components/text/Text";

interface Props {
  title: string;
  location: EntryPointContextValue["location"];
  onCallToActionPress: () => void;
  children: ReactNode;
}

/** A collection with its title, and the way to all of it. */
export function ProductMediaCollectionSection({ title, location, onCallToActionPress, children }: Props) {
  const isInStore = location === "STORE_PAGE";
  return (
    <Box>
      {!!title && (
        <Text variant={isInStore ? "subtitle" : "bodyTitleLarge"} accessibilityRole="header">
          {title}
        </Text>
      )}
      <Box marginVertical={isInStore ? "space-12" : "space-16"}>{children}</Box>
      <Button
        variant="tertiary"
        size="m"
        text={t("MinisPlatform.EntryPoints.ProductMediaCollectionSection.CallToActionButtonText")}
        accessibilityLabel={t(
          "MinisPlatform.EntryPoints.ProductMediaCollectionSection.CallToActionButtonAccessibilityLabel",
        )}
        onPress={() => onCallToActionPress()}
        testID="TOVO_MINIS_MEDIA_COLLECTION_VIEW_ALL"
      />
    </Box>
  );
}
