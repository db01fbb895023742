import { type ReactNode, useState } from "react";
import { t } from "@/core/i18n/translator";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";
import type { TextVariant } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";

interface Props {
  children: ReactNode;
  /** 0 shows all of it. */
  maxLineCount: number;
  variant?: TextVariant;
  /** Without it a cut text stays cut. */
  canExpand?: boolean;
  /** Lets the user cut it again. */
  canCollapse?: boolean;
  moreText?: string;
  lessText?: string;
}

/** A text that may be long: it is cut, with a way to the rest where there is one. */
export function ReadMoreText({
  children,
  maxLineCount,
  variant = "bodySmall",
  canExpand = true,
  canCollapse = false,
  moreText = t("Products.ReadMore"),
  lessText,
}: Props) {
  const [isOpen, setOpen] = useState(maxLineCount === 0);
  const [heights, setHeights] = useState<{ whole?: number; cut?: number }>({});
  const { whole = 0, cut = 0 } = heights;
  const isCut = whole > cut + 1;
  return (
    <Box>
      <Text
        variant={variant}
        numberOfLines={isOpen ? undefined : maxLineCount}
        onLayout={({ nativeEvent }) => {
          const { height } = nativeEvent.layout;
          if (!isOpen) setHeights((known) => ({ ...known, cut: height }));
        }}
      >
        {children}
      </Text>
      {!isOpen && heights.whole === undefined && (
        // Tells by its height whether there is more.
        <Box
          position="absolute"
          left={0}
          right={0}
          opacity={0}
          pointerEvents="none"
          {...hideFromAccessibility(true)}
        >
          <Text
            variant={variant}
            onLayout={({ nativeEvent }) => {
              const { height } = nativeEvent.layout;
              setHeights((known) => ({ ...known, whole: height }));
            }}
          >
            {children}
          </Text>
        </Box>
      )}
      {canExpand && isCut && (!isOpen || canCollapse) && (
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={isOpen ? lessText : moreText}
          onPress={() => setOpen(!isOpen)}
        >
          <Text variant="bodySmallBold" color="text-brand">
            {isOpen ? lessText : moreText}
          </Text>
        </Touchable>
      )}
    </Box>
  );
}
