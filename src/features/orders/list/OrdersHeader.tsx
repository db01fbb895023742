import { t } from "@/core/i18n/translator";
import { HeaderButton } from "@/navigation/chrome/HeaderButton";
import { NavigationHeader } from "@/shared/components/header/NavigationHeader";
import type { IconName } from "@/shared/components/icons/types";
import { Text } from "@/shared/components/text/Text";

interface Action {
  key: string;
  icon: IconName;
  accessibilityLabel: string;
  onPress: () => void;
}

export const OrdersHeader = ({ actions }: { actions: readonly Action[] }) => (
  <NavigationHeader
    hideHandle
    titleAlignment="center"
    titleComponent={
      <Text variant="navigationTitle" maxFontSizeMultiplier={1.5} accessibilityRole="header">
        {t("OrdersHome.Title")}
      </Text>
    }
    rightElements={actions.map(({ key, ...button }) => (
      <HeaderButton key={key} color="text" accessibilityRole="button" {...button} />
    ))}
  />
);
