import type { ReactNode } from "react";
import type { AccessibilityProps } from "react-native";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { Touchable } from "@/shared/components/touchable/Touchable";

interface Props extends Pick<AccessibilityProps, "accessibilityLabel" | "accessibilityValue"> {
  onPress: () => void;
  testID?: string;
  children: ReactNode;
}

/** What stands below doesn't move when something is said for the first time. */
const HEIGHT_WITH_VALUE = 76;

/** With very large text each has a row for itself. */
export const useShareOfRow = () => (useTextScaleSettings().isAccessibleFontScale ? undefined : { flex: 1 });

/** One thing that is known of a person. It shares its row, and a press changes it. */
export const PersonalizationCard = ({ onPress, children, ...touchable }: Props) => (
  <Touchable {...touchable} accessibilityRole="button" style={useShareOfRow()} onPress={() => onPress()}>
    <ElevatedBox
      flexGrow={1}
      flexDirection="row"
      alignItems="center"
      justifyContent="flex-start"
      gap="space-4"
      minHeight={HEIGHT_WITH_VALUE}
      padding="space-16"
      backgroundColor="bg-fill"
      borderRadius="radius-20"
      borderWidth={1}
      borderColor="bg-overlay-fixed-dark-04"
      shadow="xsSurface"
    >
      {children}
    </ElevatedBox>
  </Touchable>
);
