import { useEffect, useRef, useState } from "react";
import { Platform, StyleSheet, type TextInputInstance, useWindowDimensions } from "react-native";
import {
  FadeIn,
  FadeOut,
  interpolate,
  SlideInDown,
  SlideOutDown,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedElevatedBox } from "@/shared/components/box/ElevatedBox";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { GlassBox } from "@/shared/components/glass/GlassBox";
import { KeyboardAvoidingView } from "@/shared/components/keyboard/KeyboardAvoidingView";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { useCloseOnBack } from "../bars/useCloseOnBack";
import { FilterBarCompact } from "./FilterBarCompact";
import { FilterBarExpanded } from "./FilterBarExpanded";
import type { CanvasSearch } from "./ProductCanvasContext";

interface Props {
  onApplySearch: (search: CanvasSearch) => void;
  visible: boolean;
}

/** Points. */
const COMPACT_WIDTH = 60;
const SIDE = 20;
const SLIDE_DURATION = 400;
const FADE_DURATION = 200;

/** A button that floats over the canvas and grows into a text field, for another search. */
export function ProductFilter({ onApplySearch, visible }: Props) {
  const [expanded, setExpanded] = useState(false);
  const input = useRef<TextInputInstance>(null);
  const expandedWidth = useWindowDimensions().width - 2 * SIDE;
  /** From 0 (compact) to 1. */
  const progress = useSharedValue(0);
  const grown = useAnimatedStyle(
    () => ({ width: interpolate(progress.get(), [0, 1], [COMPACT_WIDTH, expandedWidth]) }),
    [expandedWidth],
  );
  useEffect(() => {
    if (expanded) input.current?.focus();
    progress.set(withTiming(expanded ? 1 : 0, { duration: 300 }));
  }, [expanded, progress]);
  const collapse = () => setExpanded(false);
  useCloseOnBack(expanded, collapse);

  if (!visible) return null;
  return (
    <KeyboardAvoidingView
      behavior={Platform.OS === "ios" ? "padding" : "height"}
      offset={0}
      pointerEvents="box-none"
      style={styles.layer}
    >
      {expanded && (
        <ReanimatedBox
          entering={FadeIn.duration(FADE_DURATION)}
          exiting={FadeOut.duration(FADE_DURATION)}
          style={StyleSheet.absoluteFill}
        >
          <Touchable
            feedback="none"
            accessibilityLabel={t("ProductCanvas.Search.Dismiss")}
            onPress={collapse}
            style={styles.dismiss}
          />
        </ReanimatedBox>
      )}
      <ReanimatedBox
        entering={SlideInDown.duration(SLIDE_DURATION)}
        exiting={SlideOutDown.duration(SLIDE_DURATION)}
        alignSelf="flex-end"
        style={styles.place}
      >
        <ReanimatedElevatedBox shadow="m" borderRadius="radius-max" height={COMPACT_WIDTH} style={grown}>
          <GlassBox borderRadius={COMPACT_WIDTH / 2} />
          <Box borderRadius="radius-max" overflow="hidden" style={StyleSheet.absoluteFill}>
            {expanded ? (
              // In its full width from the start, so that the text stands still while the bar grows over it.
              <Box position="absolute" top={0} right={0} bottom={0} width={expandedWidth}>
                <FilterBarExpanded
                  currentInputRef={input}
                  onSubmitSearch={({ query }) => {
                    collapse();
                    onApplySearch({ query, seedProductId: undefined });
                  }}
                />
              </Box>
            ) : (
              <FilterBarCompact onSearchPress={() => setExpanded(true)} />
            )}
          </Box>
        </ReanimatedElevatedBox>
      </ReanimatedBox>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  // Above the way back, which it covers when it has grown.
  layer: { ...StyleSheet.absoluteFill, zIndex: 300, justifyContent: "flex-end" },
  dismiss: { flex: 1, backgroundColor: "rgba(0, 0, 0, 0.2)" },
  // Level with the way back, which would show at its corner otherwise.
  place: { marginRight: SIDE, marginBottom: 32 },
});
