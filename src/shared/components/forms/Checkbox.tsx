import type { ReactNode } from "react";
import type { ViewStyle } from "react-native";
import type { BoxTokenProps } from "@/shared/components/box/Box";
import { Box } from "@/shared/components/box/Box";
import { HIT_SLOP_10 } from "@/shared/components/layout/metrics";
import { AnimatedTick } from "@/shared/components/small-views/AnimatedTick";
import { Text } from "@/shared/components/text/Text";
import { useResolver } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";

interface CheckboxProps extends BoxTokenProps {
  label?: string;
  /** In place of the label. */
  CustomLabel?: ReactNode;
  checked?: boolean;
  /** Called with what the box should become. */
  onChange?: (checked: boolean) => void;
  scale?: number;
  alignCheckRight?: boolean;
  disabled?: boolean;
  testID?: string;
}

/** A box to tick, with its label. */
export function Checkbox({
  label,
  CustomLabel,
  checked = false,
  onChange,
  scale,
  alignCheckRight = false,
  disabled = false,
  testID,
  ...props
}: CheckboxProps) {
  const { style } = useResolver().box({
    flexDirection: alignCheckRight ? "row-reverse" : "row",
    alignItems: "center",
    opacity: disabled ? 0.5 : undefined,
    ...props,
  });
  const gap = { [alignCheckRight ? "marginRight" : "marginLeft"]: "space-8" };
  return (
    <Touchable
      testID={testID}
      accessibilityRole="checkbox"
      accessibilityLabel={label}
      accessibilityState={{ checked, disabled }}
      disabled={disabled}
      hitSlop={HIT_SLOP_10}
      onPress={() => onChange?.(!checked)}
      style={style as ViewStyle}
    >
      <CheckboxMark checked={checked} scale={scale} />
      {CustomLabel ? (
        <Box flex={1} {...gap}>
          {CustomLabel}
        </Box>
      ) : (
        !!label && (
          <Text flexGrow={alignCheckRight ? 1 : undefined} flexShrink={1} {...gap}>
            {label}
          </Text>
        )
      )}
    </Touchable>
  );
}

/** The box alone, for rows that are pressed as a whole. */
export function CheckboxMark({ checked, scale = 1 }: { checked: boolean; scale?: number }) {
  const side = 20 * scale;
  return (
    <Box
      width={side}
      height={side}
      alignItems="center"
      justifyContent="center"
      overflow="hidden"
      borderRadius="radius-4"
      borderWidth={1}
      borderColor={checked ? "border-input-active" : "border-input"}
      backgroundColor={checked ? "border-input-active" : undefined}
    >
      <AnimatedTick checked={checked} size={side} />
    </Box>
  );
}

export default Checkbox;
