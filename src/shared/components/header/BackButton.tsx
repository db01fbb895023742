import { Platform, type StyleProp, type ViewStyle } from "react-native";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { iconButtonPadding } from "@/shared/components/buttons/buttonSizes";
import { Icon } from "@/shared/components/icons/Icon";
import { HIT_SLOP_5 } from "@/shared/components/layout/metrics";
import { type ColorToken, useTheme } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { FloatableButton, type FloatableButtonProps } from "./FloatableButton";

interface BackButtonProps extends Omit<FloatableButtonProps, "children"> {
  /** Without it the button does nothing. */
  onPress?: () => void;
  /** Default "text". */
  tintColor?: ColorToken;
  buttonStyle?: StyleProp<ViewStyle>;
}

/** The arrow back, for headers and bars. */
export function BackButton({
  onPress,
  tintColor = "text",
  transparent,
  buttonStyle,
  accessibilityLabel = t("Header.BackA11yLabel"),
  ...props
}: BackButtonProps) {
  const { spacing } = useTheme();
  const { reportEvent } = useQuillet();

  const goBack = () => {
    if (!onPress) return;
    reportEvent({
      type: "interaction",
      interactionType: InteractionType.NavigationBackPressed,
      interactionValue: "software_back_button",
    });
    onPress();
  };

  return (
    <FloatableButton transparent={transparent} elevation={transparent ? undefined : 6} {...props}>
      <Touchable
        testID="header-back"
        accessibilityLabel={accessibilityLabel}
        onPress={goBack}
        borderless
        hitSlop={HIT_SLOP_5}
        style={[{ padding: spacing[iconButtonPadding.m] }, buttonStyle]}
      >
        <Icon name={Platform.OS === "ios" ? "left-chevron" : "arrow-left"} size="xl" color={tintColor} />
      </Touchable>
    </FloatableButton>
  );
}
