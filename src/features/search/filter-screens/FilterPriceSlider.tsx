import { useRef, useState } from "react";
import type { GestureResponderEvent, ViewProps } from "react-native";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";
import { usePricingCurrency } from "@/shop/account/usePricingCurrency";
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
  const currency = usePricingCurrency();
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

  /** Whether a finger at this stop takes the upper thumb. Where both stand at an end, only one can move. */
  const takesMax = (stop: number) =>
    first === last ? last < LAST && stop >= last : Math.abs(stop - last) < Math.abs(stop - first);

  const priceOf = (stop: number) => formatPriceWithCurrency(STOPS[stop] ?? MAX_PRICE, currency);

  const drag = useRef({ isMax: false, pageX: 0, stop: 0 });
  const start = ({ nativeEvent: { locationX, pageX } }: GestureResponderEvent) => {
    if (!stepWidth) return;
    const isMax = takesMax((locationX - THUMB / 2) / stepWidth);
    drag.current = { isMax, pageX, stop: isMax ? last : first };
  };
  const move = ({ nativeEvent: { pageX } }: GestureResponderEvent) => {
    if (!stepWidth) return;
    const { isMax, pageX: from, stop } = drag.current;
    (isMax ? moveMax : moveMin)(stop + Math.round((pageX - from) / stepWidth));
  };

  return (
    <Box paddingHorizontal="screen-margin" gap="space-32">
      <Text
        variant="sectionTitle"
        textAlign="center"
        accessibilityLiveRegion="polite"
        accessibilityLabel={getPriceSubtitle(priceRange, currency, { accessible: true })}
      >
        {getPriceSubtitle(priceRange, currency)}
      </Text>
      <Box
        height={THUMB}
        justifyContent="center"
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={start}
        onResponderMove={move}
      >
        <Box height={4} borderRadius="radius-max" backgroundColor="border" pointerEvents="none" />
        <Box
          position="absolute"
          height={4}
          pointerEvents="none"
          backgroundColor="bg-fill-inverse"
          left={first * stepWidth + THUMB / 2}
          width={(last - first) * stepWidth}
        />
        <Thumb
          testID="PRICE_MIN"
          label={t("Filters.Price.Slider.MinA11yLabel")}
          stop={first}
          price={priceOf(first)}
          left={first * stepWidth}
          onMove={moveMin}
        />
        <Thumb
          testID="PRICE_MAX"
          label={t("Filters.Price.Slider.MaxA11yLabel")}
          stop={last}
          price={priceOf(last)}
          left={last * stepWidth}
          onMove={moveMax}
        />
      </Box>
    </Box>
  );
}

interface ThumbProps {
  label: string;
  stop: number;
  /** As it is read out. */
  price: string;
  left: number;
  onMove: (stop: number) => void;
  testID: string;
}

const arrows: Record<string, number> = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 };
/** In a browser the arrow keys move the thumb that has the focus. */
const movedByKeys = (move: (step: number) => void): Pick<ViewProps, "tabIndex" | "onKeyDown"> => ({
  tabIndex: 0,
  onKeyDown(event) {
    const step = arrows[event.nativeEvent.key];
    if (!step) return;
    // The sheet would scroll.
    event.preventDefault();
    move(step);
  },
});

/** The track follows the finger; screen readers and keys move each thumb. */
const Thumb = ({ label, stop, price, left, onMove, testID }: ThumbProps) => (
  <Box
    testID={testID}
    {...movedByKeys((step) => onMove(stop + step))}
    pointerEvents="none"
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
    aria-valuemin={0}
    aria-valuemax={LAST}
    aria-valuenow={stop}
    aria-valuetext={price}
    accessibilityActions={[
      { name: "increment", label: t("Filters.Price.Slider.IncreaseA11yLabel") },
      { name: "decrement", label: t("Filters.Price.Slider.DecreaseA11yLabel") },
    ]}
    onAccessibilityAction={({ nativeEvent }) =>
      onMove(stop + (nativeEvent.actionName === "increment" ? 1 : -1))
    }
  />
);
