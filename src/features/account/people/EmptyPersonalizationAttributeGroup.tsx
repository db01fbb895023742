/*
 * Draws two dashed buttons, a box and a pill, that stand for a group without values. Both take the
 * same props, so a caller can pick one and render either in the same way. Each takes out the name
 * and the press handler and spreads the rest onto the Touchable, where the role is set last and so
 * can't be replaced by a spread prop.
 */
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { useShareOfRow } from "./PersonalizationCard";

interface Props {
  /**
   * The text that is seen; what screen readers say comes separately, as the accessibility label.
   */
  groupName: string;
  accessibilityLabel: string;
  /**
   * Called without arguments: the press event stops at the wrapper, so a handler with optional
   * parameters doesn't receive it by accident.
   */
  onPress: () => void;
  testID?: string;
}

/** Offers to say something where nothing is known yet. It shares its row. */
export const EmptyPersonalizationAttributeGroupBox = ({ groupName, onPress, ...touchable }: Props) => (
  <Touchable {...touchable} accessibilityRole="button" style={useShareOfRow()} onPress={() => onPress()}>
    <Box
      flexGrow={1}
      alignItems="center"
      justifyContent="center"
      minHeight={80}
      padding="space-16"
      backgroundColor="bg-fill-secondary"
      borderRadius="radius-20"
      borderWidth={1}
      borderColor="bg-overlay-fixed-dark-04"
      style={{ borderStyle: "dashed" }}
    >
      <VStack alignItems="center" gap="space-8">
        <PlusDisc />
        <Text variant="buttonSmall" color="text-secondary" textAlign="center">
          {groupName}
        </Text>
      </VStack>
    </Box>
  </Touchable>
);

/** The same where other things stand above it. */
export const EmptyPersonalizationAttributeGroupPill = ({ groupName, onPress, ...touchable }: Props) => (
  <Touchable {...touchable} accessibilityRole="button" onPress={() => onPress()}>
    <HStack
      alignItems="center"
      justifyContent="space-between"
      gap="space-4"
      padding="space-4"
      paddingRight="space-12"
      backgroundColor="bg-fill-secondary"
      borderRadius="radius-max"
      borderWidth={1}
      borderColor="border-image"
      style={{ borderStyle: "dashed" }}
    >
      <PlusDisc />
      <Text variant="buttonSmall" color="text-secondary">
        {groupName}
      </Text>
    </HStack>
  </Touchable>
);

/**
 * Shared by the box and the pill. As a const it is set only after both are defined, which works
 * because they read it when they render, not when the module loads.
 */
const PlusDisc = () => (
  <Box padding="space-2" borderRadius="radius-max" backgroundColor="bg-overlay-fixed-dark-04">
    <Icon name="plus-sign" size="m" color="text-tertiary" />
  </Box>
);
