import type { ReactElement } from "react";
import { Platform } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { IconButton } from "@/shared/components/buttons/IconButton";
import { HEADER_RIGHT_MARGIN_ANDROID, HEADER_RIGHT_MARGIN_IOS } from "@/shared/components/layout/metrics";
import { HStack } from "@/shared/components/layout/Stack";
import type { ColorToken } from "@/shared/components/theme/theme";
import { HeaderButton, type HeaderButtonProps } from "./HeaderButton";

interface ButtonAction extends HeaderButtonProps {
  /** Frosted, where the buttons float over the screen. */
  blurred?: boolean;
}

interface ElementAction {
  key: string;
  element: ReactElement | null | undefined;
  accessibilityLabel: string;
}

export type HeaderAction = ButtonAction | ElementAction;

interface Props {
  actions: readonly HeaderAction[];
  tintColor?: ColorToken;
  /** They stand on the screen itself. */
  floatingButtons?: boolean;
}

const HEADER_RIGHT_MARGIN = Platform.OS === "ios" ? HEADER_RIGHT_MARGIN_IOS : HEADER_RIGHT_MARGIN_ANDROID;

/** The buttons at the end of a header. */
export const HeaderActions = ({ actions, tintColor, floatingButtons = false }: Props) => (
  // The header's own margin comes on top of the screen's.
  <HStack alignItems="center" style={{ marginRight: -HEADER_RIGHT_MARGIN }}>
    {actions.map((action) => drawAction(action, tintColor, floatingButtons))}
  </HStack>
);

function drawAction(action: HeaderAction, tintColor: ColorToken | undefined, isFloating: boolean) {
  const { accessibilityLabel } = action;
  if ("element" in action) {
    if (!action.element) return null;
    return (
      <Box
        key={action.key}
        alignItems="center"
        justifyContent="center"
        marginRight="space-8"
        accessibilityLabel={accessibilityLabel}
      >
        {action.element}
      </Box>
    );
  }

  const { blurred = false, ...button } = action;
  if (isFloating && button.icon && button.onPress) {
    return (
      <IconButton
        key={`right-header-button-${accessibilityLabel}`}
        name={button.icon}
        variant={blurred ? "blurred" : "outlined"}
        marginRight="space-16"
        borderRadius="radius-12"
        accessibilityLabel={accessibilityLabel}
        onPress={button.onPress}
        testID={button.testID}
      />
    );
  }
  if (!button.icon && !button.label && !button.IconComponent) return null;
  return (
    <HeaderButton
      key={`right-collapsible-${accessibilityLabel}`}
      {...button}
      color={button.color ?? tintColor}
    />
  );
}
