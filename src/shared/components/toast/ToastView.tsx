import { useEffect } from "react";
import { announce } from "@/shared/components/accessibility/announce";
import { Box } from "@/shared/components/box/Box";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import { HIT_SLOP_10 } from "@/shared/components/layout/metrics";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import type { ColorToken } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";
import type { ToastDescription, ToastType } from "./toastDescription";

interface ToastViewProps {
  toast: ToastDescription;
  /** The user has pressed the toast's button, after its own action. */
  onActedOn?: () => void;
}

interface Look {
  background: ColorToken;
  text: ColorToken;
  icon?: IconName;
}

const notice: Look = { background: "bg-fill-inverse", text: "text-inverse" };
const error: Look = {
  background: "bg-fill-critical",
  text: "text-fixed-light",
  icon: "exclamation-circle-filled",
};
const looks: Record<Exclude<ToastType, "hide">, Look> = {
  info: notice,
  feedback: { ...notice, icon: "checkmark-circle-filled" },
  cta: notice,
  custom: notice,
  error,
  "cta-error": error,
};

/** One toast. The toast host places it, moves it and decides how long it stays. */
export function ToastView({ toast, onActedOn }: ToastViewProps) {
  const { flexDirection } = useTextScaleSettings();
  const said =
    toast.a11yAnnouncementText ??
    [toast.text, toast.subtext].filter((part) => part && typeof part === "string").join(". ");
  // Two toasts with the same words are said twice.
  useEffect(() => {
    if (toast.type !== "hide" && said) announce(said);
  }, [toast, said]);

  if (toast.type === "hide") return null;
  const { background, text, icon } = looks[toast.type];
  const { ctaText, ctaMaxWidth, onCta } = toast;

  return (
    <ElevatedBox
      testID="Toast"
      shadow="m"
      backgroundColor={background}
      borderRadius="radius-20"
      flexDirection={flexDirection}
      alignItems="center"
      alignSelf="center"
      gap="space-12"
      maxWidth={520}
      minHeight={48}
      paddingVertical="space-12"
      paddingHorizontal="space-20"
    >
      {toast.content ?? (
        <Box flexDirection="row" alignItems="center" flexShrink={1} gap="space-12">
          {icon && <Icon name={icon} size="l" color={text} />}
          <Box flexShrink={1} gap="space-2">
            <Text variant="bodyTitleSmall" color={text}>
              {toast.text}
            </Text>
            {!!toast.subtext && (
              <Text variant="caption" color={text}>
                {toast.subtext}
              </Text>
            )}
          </Box>
        </Box>
      )}
      {!!ctaText && (
        <Touchable
          hitSlop={HIT_SLOP_10}
          style={{ maxWidth: ctaMaxWidth }}
          onPress={() => {
            onCta?.();
            onActedOn?.();
          }}
        >
          <Text variant="buttonMedium" color={text} textDecorationLine="underline">
            {ctaText}
          </Text>
        </Touchable>
      )}
    </ElevatedBox>
  );
}
