import { t } from "@/core/i18n/translator";

/** The button by which a step's header lets the user pass it. */
export const skipAction = (
  onPress: (() => void) | undefined,
  accessibilityLabel = t("SmartOnboarding.Skip"),
) =>
  ({
    label: t("SmartOnboarding.Skip"),
    accessibilityLabel,
    labelVariant: "bodyTitleSmall",
    labelColor: "text",
    onPress,
  }) as const;
