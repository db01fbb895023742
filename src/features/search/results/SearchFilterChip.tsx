import { Chip } from "@/shared/components/forms/Chip";

interface Props {
  title: string;
  accessibilityLabel?: string;
  /** It is switched on and off. */
  isToggle?: boolean;
  isActive?: boolean;
  onPress: () => void;
  testID?: string;
}

/** One chip of the bars over and between the results. */
export const SearchFilterChip = ({
  title,
  accessibilityLabel = title,
  isToggle = false,
  isActive = false,
  onPress,
  testID,
}: Props) => (
  <Chip
    circular
    selectable={isToggle}
    selected={isActive}
    accessibilityLabel={accessibilityLabel}
    onPress={onPress}
    testID={testID}
  >
    {title}
  </Chip>
);
