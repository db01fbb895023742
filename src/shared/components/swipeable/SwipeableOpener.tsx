import { useState } from "react";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { IconButton } from "@/shared/components/buttons/IconButton";
import type { Edge } from "./SwipeableSide";

interface Props {
  /** Where its buttons come in. */
  edge: Edge;
  isOpen: boolean;
  onPress: () => void;
}

/**
 * Opens a row for whoever can't swipe. Browsers have no actions of a row as phones have them, so it stands on the row,
 * and is seen while it has the focus.
 */
export function SwipeableOpener({ edge, isOpen, onPress }: Props) {
  const [isFocused, setFocused] = useState(false);
  return (
    <Box
      position="absolute"
      top={0}
      bottom={0}
      {...(edge === "left" ? { left: 8 } : { right: 8 })}
      justifyContent="center"
      opacity={isFocused ? 1 : 0}
      pointerEvents={isFocused ? "auto" : "none"}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
    >
      <IconButton
        name="overflow"
        size="s"
        variant="secondary"
        accessibilityLabel={t("RowActions.Show")}
        accessibilityState={{ expanded: isOpen }}
        onPress={onPress}
      />
    </Box>
  );
}
