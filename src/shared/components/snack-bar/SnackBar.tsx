import { Box } from "@/shared/components/box/Box";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { Button } from "@/shared/components/buttons/Button";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { ConditionalTouchable } from "@/shared/components/touchable/ConditionalTouchable";
import type { SnackBarDescription } from "./snackBarDescription";

const PICTURE = 44;

interface Props extends Omit<SnackBarDescription, "duration"> {
  onActedOn: () => void;
}

export function SnackBar({ title, body, productImageUri, productImageAltText, onActedOn, ...bar }: Props) {
  const { ctaText, ctaAccessibilityLabel, onCtaPress, onPress } = bar;
  const { flexDirection, isAccessibleFontScale } = useTextScaleSettings();
  const andHide = (act: () => void) => () => {
    act();
    onActedOn();
  };
  return (
    <ElevatedBox
      testID="SnackBar"
      shadow="m"
      flexDirection={flexDirection}
      alignItems={isAccessibleFontScale ? "stretch" : "center"}
      alignSelf="center"
      width="100%"
      maxWidth={520}
      gap="space-12"
      padding="space-12"
      borderRadius="radius-20"
      backgroundColor="bg-fill-float"
    >
      <ConditionalTouchable
        onPress={onPress && andHide(onPress)}
        style={isAccessibleFontScale ? undefined : { flex: 1 }}
      >
        <Box flexDirection="row" alignItems="center" gap="space-12">
          {!!productImageUri && (
            <FastImageBox
              source={{ uri: productImageUri }}
              accessibilityLabel={productImageAltText}
              width={PICTURE}
              height={PICTURE}
              borderRadius="radius-12"
              backgroundColor="bg-fill-secondary"
            />
          )}
          <Box flex={1}>
            {!!title && (
              <Text variant="bodyTitleSmall" numberOfLines={2}>
                {title}
              </Text>
            )}
            {!!body && (
              <Text variant="caption" color="text-secondary" numberOfLines={2}>
                {body}
              </Text>
            )}
          </Box>
        </Box>
      </ConditionalTouchable>
      {!!ctaText && (
        <Button
          size="m"
          variant="tertiary"
          text={ctaText}
          accessibilityLabel={ctaAccessibilityLabel}
          onPress={andHide(() => onCtaPress?.())}
        />
      )}
    </ElevatedBox>
  );
}
