import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import { Text } from "@/shared/components/text/Text";
import { Spacing } from "@/shared/components/theme/sizes";
import { Touchable } from "@/shared/components/touchable/Touchable";
import {
  FORM_FIELD_BORDER_RADIUS,
  getFieldBorderWidth,
  getFieldHighlightColor,
  getFieldLabelColor,
  useFieldHeight,
} from "./fieldLook";
import { TextFieldFooter } from "./TextFieldFooter";

interface Props {
  label: string;
  value?: string;
  errorMessage?: string;
  leadingIcon?: IconName;
  trailingIcon?: IconName;
  disabled?: boolean;
  onPress: () => void;
  testID?: string;
}

/** Looks like the text fields around it; what it holds is chosen elsewhere. */
export function FieldButton({
  label,
  value,
  errorMessage,
  leadingIcon,
  trailingIcon,
  disabled = false,
  onPress,
  testID,
}: Props) {
  const hasError = errorMessage !== undefined;
  const minHeight = useFieldHeight();
  const border = getFieldBorderWidth(hasError, false);
  return (
    <Box>
      <Touchable
        testID={testID}
        accessibilityRole="button"
        accessibilityLabel={[label, value, errorMessage].filter(Boolean).join(", ")}
        accessibilityState={{ disabled }}
        disabled={disabled}
        onPress={onPress}
      >
        <Box
          flexDirection="row"
          alignItems="center"
          gap="space-8"
          minHeight={minHeight}
          backgroundColor={disabled ? "bg-fill-secondary" : undefined}
          borderRadius={FORM_FIELD_BORDER_RADIUS}
          borderWidth={border}
          borderColor={getFieldHighlightColor(hasError, false)}
          // The border takes its width from the padding, as in text fields.
          style={{
            paddingHorizontal: Spacing["space-16"] - border,
            paddingVertical: Spacing["space-8"] - border,
          }}
        >
          {leadingIcon && <Icon name={leadingIcon} size="l" color="text-secondary" />}
          <Box flex={1}>
            <Text variant={value ? "caption" : "bodyLarge"} color={getFieldLabelColor(hasError, false)}>
              {label}
            </Text>
            {!!value && (
              <Text variant="bodyLarge" marginTop="-space-2">
                {value}
              </Text>
            )}
          </Box>
          {trailingIcon && <Icon name={trailingIcon} size="s" color="text-secondary" />}
        </Box>
      </Touchable>
      <TextFieldFooter error={errorMessage} count={undefined} />
    </Box>
  );
}
