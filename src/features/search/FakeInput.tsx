import { accessibilityParams } from "@/core/lib/hideFromAccessibility";
import { Box } from "@/shared/components/box/Box";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { SearchBarWithTypeahead } from "./SearchBarWithTypeahead";
import { placeholderForMode } from "./searchModes";

interface Props {
  onPress: () => void;
  /** Default: that of a search among all products. */
  placeholder?: string;
}

/** Looks like the search bar, for places too small for its typeahead. A press opens that elsewhere. */
export const FakeInput = ({ onPress, placeholder = placeholderForMode() }: Props) => (
  <Touchable feedback="opacity" accessibilityRole="search" accessibilityLabel={placeholder} onPress={onPress}>
    <Box
      pointerEvents="none"
      overflow="hidden"
      backgroundColor="bg-fill"
      paddingTop="space-8"
      borderTopLeftRadius="radius-28"
      borderTopRightRadius="radius-28"
      {...accessibilityParams("split text inside box with single accessibilityLabel")}
    >
      <SearchBarWithTypeahead
        removeInsets
        hideCashButton
        hideWemboButton
        placeholder={placeholder}
        backgroundColor="transparent"
      />
    </Box>
  </Touchable>
);
