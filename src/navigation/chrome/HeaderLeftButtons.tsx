import type { ReactNode } from "react";
import { Platform } from "react-native";
import { t } from "@/core/i18n/translator";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { HEADER_HEIGHT } from "@/shared/components/layout/metrics";
import { HStack } from "@/shared/components/layout/Stack";
import type { ColorToken } from "@/shared/components/theme/theme";
import { HeaderButton, type HeaderButtonProps } from "./HeaderButton";

/** What begins a header. Phones keep it off the side by themselves. */
export const HeaderStart = ({ children }: { children: ReactNode }) => (
  <HStack
    height={HEADER_HEIGHT}
    alignItems="center"
    paddingLeft={Platform.OS === "web" ? "space-12" : undefined}
  >
    {children}
  </HStack>
);

/** A screen's own buttons in the back button's place. */
export const HeaderLeftButton = ({
  customLeftButton,
}: {
  customLeftButton: readonly HeaderButtonProps[];
}) => (
  <HeaderStart>
    {customLeftButton.map((button) => (
      <HeaderButton
        key={`customLeftButton-${button.icon}-primary`}
        {...button}
        color={button.color ?? "text"}
        style={[{ alignItems: "flex-start" }, button.style]}
      />
    ))}
  </HeaderStart>
);

/** Closes what the screen is presented as. */
export function HeaderDismissButton({ tintColor }: { tintColor?: ColorToken }) {
  const navigation = useTovoNavigation();
  return (
    <HeaderButton
      testID="header-back"
      icon="cross"
      color={tintColor}
      accessibilityLabel={t("Header.CloseA11yLabel")}
      onPress={navigation.goBack}
      style={{ elevation: 6, marginLeft: -10 }}
    />
  );
}
