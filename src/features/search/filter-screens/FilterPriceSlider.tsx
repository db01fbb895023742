import { useMemo, useState } from "react";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";
import { formatPriceWithCurrency, getPriceSubtitle, MAX_PRICE, MIN_PRICE } from "./prices";

const THUMB = 28;
const steps = (from: number, to: number, step: number) =>
  Array.from({ length: (to - from) / step }, (_, index) => from + index * step);
/** Most things cost little, so there the steps are small. */
const STOPS = [...steps(MIN_PRICE, 100, 5), ...steps(100, 500, 25), ...steps(500, MAX_PRICE, 100), MAX_PRICE];
const LAST = STOPS.length - 1;

const stopOf = (price: number) => {
  const next = STOPS.findIndex((stop) => stop >= price);
  return next < 0 ? LAST : next;
};

interface Range {
  min?: number;
  max?: number;
}

interface Props {
  /** A missing end is open. */
  priceRange: Range;
  onPriceRangeChange: (range: Range) => void;
}

/** Two thumbs on a track of prices. */
export function FilterPriceSlider({ priceRange, onPriceRangeChange }: Props) {
  const [width, setWidth] = useState(0);
  const first = stopOf(priceRange.min ?? MIN_PRICE);
  const last = stopOf(priceRange.max ?? MAX_PRICE);
  const stepWidth = Math.max(width - THUMB, 0) / LAST;

  const moveMin = (stop: number) => {
    const wanted = Math.min(Math.max(stop, 0), last);
    if (wanted !== first) onPriceRangeChange({ ...priceRange, min: STOPS[wanted] || undefined });
  };
  const moveMax = (stop: number) => {
    const wanted = Math.max(Math.min(stop, LAST), first, 1);
    // The upper end leaves out nothing.
    const max = wanted === LAST ? undefined : STOPS[wanted];
    if (wanted !== last) onPriceRangeChange({ ...priceRange, max });
  };

  const { send } = useActions(() => ({
    /** Whether a finger at this stop takes the upper thumb. Where both stand at an end, only one can move. */
    takesMax: (stop: number) =>
      first === last ? last < LAST && stop >= last : Math.abs(stop - last) < Math.abs(stop - first),
    stopAt: (x: number) => (stepWidth ? Math.round((x - THUMB / 2) / stepWidth) : undefined),
    moveMin,
    moveMax,
  }));
  const pan = useMemo(() => {
    let move: ((stop: number) => void) | undefined;
    return (
      Gesture.Pan()
        .runOnJS(true)
        // What goes up or down is for the sheet.
        .activeOffsetX([-3, 3])
        .onBegin(({ x }) => {
          const stop = send.stopAt(x);
          move = stop === undefined ? undefined : send.takesMax(stop) ? send.moveMax : send.moveMin;
        })
        .onUpdate(({ x }) => {
          const stop = send.stopAt(x);
          if (stop !== undefined) move?.(stop);
        })
    );
  }, [send]);

  return (
    <Box paddingHorizontal="screen-margin" gap="space-32">
      <Text variant="sectionTitle" textAlign="center" accessibilityLiveRegion="polite">
        {getPriceSubtitle(priceRange)}
      </Text>
      <GestureDetector gesture={pan}>
        <Box
          height={THUMB}
          justifyContent="center"
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        >
          <Box height={4} borderRadius="radius-max" backgroundColor="border" />
          <Box
            position="absolute"
            height={4}
            backgroundColor="bg-fill-inverse"
            left={first * stepWidth + THUMB / 2}
            width={(last - first) * stepWidth}
          />
          <Thumb
            testID="PRICE_MIN"
            label={t("Filters.Price.Slider.MinA11yLabel")}
            stop={first}
            left={first * stepWidth}
            onMove={moveMin}
          />
          <Thumb
            testID="PRICE_MAX"
            label={t("Filters.Price.Slider.MaxA11yLabel")}
            stop={last}
            left={last * stepWidth}
            onMove={moveMax}
          />
        </Box>
      </GestureDetector>
    </Box>
  );
}

interface ThumbProps {
  label: string;
  stop: number;
  left: number;
  onMove: (stop: number) => void;
  testID: string;
}

/** The track follows the finger; screen readers move each thumb. */
const Thumb = ({ label, stop, left, onMove, testID }: ThumbProps) => (
  <Box
    testID={testID}
    position="absolute"
    left={left}
    width={THUMB}
    height={THUMB}
    borderRadius="radius-max"
    borderWidth={2}
    borderColor="bg-fill-inverse"
    backgroundColor="bg-fill-float"
    accessible
    accessibilityRole="adjustable"
    accessibilityLabel={label}
    accessibilityValue={{
      min: 0,
      max: LAST,
      now: stop,
      text: formatPriceWithCurrency(STOPS[stop] ?? MAX_PRICE),
    }}
    accessibilityActions={[
      { name: "increment", label: t("Filters.Price.Slider.IncreaseA11yLabel") },
      { name: "decrement", label: t("Filters.Price.Slider.DecreaseA11yLabel") },
    ]}
    onAccessibilityAction={({ nativeEvent }) =>
      onMove(stop + (nativeEvent.actionName === "increment" ? 1 : -1))
    }
  />
);
