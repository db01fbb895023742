import { Box } from "@/shared/components/box/Box";
import { TovoSpinner } from "@/shared/components/buttons/Spinner";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";

interface Props {
  /** Whether there is an override. */
  value: boolean;
  isBusy: boolean;
  /** Gets the current value. */
  onChange: (value: boolean) => void;
}

/** Holds a flag as it is, or gives it back to the server. */
export const OverrideCheckbox = ({ value, isBusy, onChange }: Props) => (
  <Box flexDirection="row" alignItems="center" gap="space-8">
    <Touchable
      accessibilityRole="button"
      accessibilityState={{ busy: isBusy }}
      hitSlop={{ top: 8, bottom: 8 }}
      onPress={() => onChange(value)}
    >
      <Box
        borderWidth={1}
        borderColor={value ? "border-brand" : "border"}
        backgroundColor={value ? "bg-fill-brand" : undefined}
        paddingHorizontal="space-12"
        paddingVertical="space-4"
        style={{ borderRadius: 3 }}
      >
        <Text variant="bodySmall" color={value ? "text-fixed-light" : "text"}>
          {value ? "Disable Override" : "Override"}
        </Text>
      </Box>
    </Touchable>
    {isBusy && <TovoSpinner size="s" />}
  </Box>
);
