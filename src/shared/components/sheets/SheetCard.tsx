import type { ReactNode } from "react";
import { type StyleProp, useWindowDimensions, type ViewStyle } from "react-native";
import { useAnimatedStyle, withTiming } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { HEADER_HEIGHT } from "@/shared/components/layout/metrics";
import { modalHeight, modalHeightInPixels } from "@/shared/components/modal/modalHeight";
import type { ColorToken, SpacingToken } from "@/shared/components/theme/theme";
import { FloatingSheetFooter } from "./FloatingSheetFooter";
import { SheetBoundary } from "./SheetBoundary";
import { SheetFooter, type SheetFooterProps } from "./SheetFooter";
import { SheetHeader, type SheetHeaderProps } from "./SheetHeader";
import { DismissSheetContext } from "./sheetContext";
import {
  MORPHING_SHEET_CONFIG,
  SHEET_CARD_BORDER_RADIUS,
  SHEET_CARD_PADDING_BOTTOM,
  SHEET_MARGIN,
  sheetWidth,
} from "./sheetMetrics";

export interface SheetCardLook {
  /** Default "bg-fill-float". */
  backgroundColor?: ColorToken;
  containerStyle?: StyleProp<ViewStyle>;
  contentsStyle?: StyleProp<ViewStyle>;
  /** "space-0" for content that reaches the card's edge. */
  cardPaddingBottom?: SpacingToken;
  /** The footer stands over the end of the content. */
  floatingFooter?: boolean;
  /** Of the header only the close button is drawn. */
  onlyShowCloseIcon?: boolean;
  /** Default true, in every sheet with a header. */
  showCloseButton?: boolean;
  /** The user closed the sheet without completing it. */
  onCancel?: () => void;
}

interface SheetCardProps extends SheetCardLook {
  headerProps?: SheetHeaderProps;
  footerProps?: SheetFooterProps;
  useContentHeightFromContext?: boolean;
  forceMaxHeightToSafeArea?: boolean;
  /** The card is as high as its content, and scrolls as a whole. */
  isScrolled?: boolean;
  dismissModal: () => boolean | undefined;
  children: ReactNode;
}

/** The floating card of a bottom sheet: header, content and footer. */
export function SheetCard({
  headerProps,
  footerProps,
  floatingFooter = false,
  onlyShowCloseIcon = false,
  showCloseButton = true,
  backgroundColor = "bg-fill-float",
  containerStyle,
  contentsStyle,
  cardPaddingBottom = SHEET_CARD_PADDING_BOTTOM,
  useContentHeightFromContext = false,
  forceMaxHeightToSafeArea = false,
  isScrolled = false,
  onCancel,
  dismissModal,
  children,
}: SheetCardProps) {
  const window = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const marginBottom = Math.max(bottom, SHEET_MARGIN);
  // The page's header stays in view, unless the content needs all the room there is.
  const marginTop = top + (forceMaxHeightToSafeArea ? SHEET_MARGIN : HEADER_HEIGHT);

  const heightStyle = useAnimatedStyle(() => {
    const height = useContentHeightFromContext ? modalHeightInPixels(modalHeight.get()) : 0;
    return height > 0 ? { height: withTiming(height, MORPHING_SHEET_CONFIG) } : {};
  });

  const cancel = () => {
    if (dismissModal() === false) return;
    headerProps?.onClose?.();
    onCancel?.();
  };
  const onClose = showCloseButton ? cancel : undefined;

  return (
    <DismissSheetContext value={dismissModal}>
      <ReanimatedBox
        testID="SheetCard"
        flexShrink={1}
        alignSelf="center"
        width={sheetWidth(window.width)}
        maxHeight={isScrolled ? undefined : window.height - marginTop - marginBottom}
        paddingBottom={cardPaddingBottom}
        overflow="hidden"
        borderRadius={SHEET_CARD_BORDER_RADIUS}
        backgroundColor={backgroundColor}
        style={[{ marginBottom }, heightStyle, containerStyle]}
      >
        {headerProps && <SheetHeader {...(onlyShowCloseIcon ? undefined : headerProps)} onClose={onClose} />}
        <Box flexShrink={1} style={contentsStyle}>
          <SheetBoundary>{children}</SheetBoundary>
          {footerProps && floatingFooter && <FloatingSheetFooter {...footerProps} />}
        </Box>
        {footerProps && !floatingFooter && <SheetFooter {...footerProps} />}
      </ReanimatedBox>
    </DismissSheetContext>
  );
}
