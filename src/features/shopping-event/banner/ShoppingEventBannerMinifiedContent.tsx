import { effect } from "@preact/signals-react";
import { isEqual } from "es-toolkit/predicate/isEqual";
import { memo, useEffect, useState } from "react";
import type { LayoutRectangle } from "react-native";
import {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useScreenFocus } from "@/core/currentPage/useScreenFocus";
import { useActions } from "@/core/state/hooks";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { ShoppingEventBannerSubtitle } from "./ShoppingEventBannerSubtitle";
import { ShoppingEventBannerTitle } from "./ShoppingEventBannerTitle";

const MOVE = { duration: 300 };
const READING_TIME = 4000;

interface Props {
  title: string;
  /** Shown in turn. */
  subtitles: readonly string[];
}

interface Arrangement {
  height: number;
  title: LayoutRectangle;
}

/**
 * The title with one of the subtitles: beside it, or below it when that is long. Each such arrangement is laid out
 * unseen, all in one place: so the banner has its height at once and keeps it, and the title can glide to its next
 * place.
 */
export function ShoppingEventBannerMinifiedContent({ title, subtitles: given }: Props) {
  const subtitles = given.length > 0 ? given : [""];
  const [arrangements, setArrangements] = useState<Partial<Record<string, Partial<Arrangement>>>>({});
  const { send } = useActions(() => ({
    measured: (subtitle: string, part: Partial<Arrangement>) =>
      setArrangements((known) => {
        const arrangement = { ...known[subtitle], ...part };
        return isEqual(arrangement, known[subtitle]) ? known : { ...known, [subtitle]: arrangement };
      }),
  }));

  const { subtitle, progress } = useSubtitleInTurn(subtitles);
  const height = Math.max(0, ...subtitles.map((each) => arrangements[each]?.height ?? 0));
  const current = arrangements[subtitle];
  const top = current?.height ? (height - current.height) / 2 : 0;
  const titleStyle = useGlide(current?.title?.x, (current?.title?.y ?? 0) + top);

  const subtitleStyle = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [-1, 0, 0.2, 1], [0, 1, 1, 0], Extrapolation.CLAMP),
    transform: [
      { translateY: interpolate(progress.get(), [-1, 0, 0.2, 1], [-6, 0, 2, 10], Extrapolation.CLAMP) },
    ],
  }));

  return (
    <Box flexDirection="row" alignItems="flex-start">
      {subtitles.map((each) => (
        <Unseen key={each} title={title} subtitle={each} onMeasured={send.measured} />
      ))}
      <ReanimatedBox position="absolute" style={titleStyle}>
        <ShoppingEventBannerTitle bannerTitle={title} />
      </ReanimatedBox>
      <ReanimatedBox position="absolute" width="100%" style={[{ top }, subtitleStyle]}>
        <Wrapper>
          <ShoppingEventBannerTitle bannerTitle={title} hidden />
          <ShoppingEventBannerSubtitle activeSubtitle={subtitle} showChevron />
        </Wrapper>
      </ReanimatedBox>
    </Box>
  );
}

/** As wide as the banner, and the next one begins where this one does. */
const overTheOthers = { width: "100%", marginRight: "-100%" } as const;

const Wrapper = (props: BoxProps) => (
  <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="center" {...props} />
);

interface UnseenProps {
  title: string;
  subtitle: string;
  onMeasured: (subtitle: string, part: Partial<Arrangement>) => void;
}

const Unseen = memo(function Unseen({ title, subtitle, onMeasured }: UnseenProps) {
  return (
    <Wrapper
      opacity={0}
      style={overTheOthers}
      onLayout={({ nativeEvent: { layout } }) =>
        layout.height && onMeasured(subtitle, { height: layout.height })
      }
    >
      <ShoppingEventBannerTitle
        bannerTitle={title}
        onPlaced={(place) => place.height && onMeasured(subtitle, { title: place })}
      />
      <ShoppingEventBannerSubtitle activeSubtitle={subtitle} />
    </Wrapper>
  );
});

/** Goes on to the next subtitle while the user looks. `progress` runs from -1 (coming) over 0 (there) to 1 (gone). */
function useSubtitleInTurn(subtitles: readonly string[]) {
  const [turn, setTurn] = useState(0);
  const { send } = useActions(() => ({ next: () => setTurn((last) => last + 1) }));
  const progress = useSharedValue(-1);
  const isFocused = useScreenFocus();
  const areSeveral = subtitles.length > 1;

  // biome-ignore lint/correctness/useExhaustiveDependencies(turn): each subtitle comes in anew.
  useEffect(
    () =>
      effect(() => {
        progress.set(-1);
        progress.set(withTiming(0, MOVE));
        if (!areSeveral || !isFocused.value) return;
        const timer = setTimeout(() => {
          progress.set(withTiming(1, MOVE, (isDone) => isDone && scheduleOnRN(send.next)));
        }, READING_TIME);
        return () => clearTimeout(timer);
      }),
    [turn, areSeveral, isFocused, progress, send],
  );

  return { subtitle: subtitles[turn % subtitles.length] ?? "", progress };
}

/** Moves there from the last place. Unseen until the first is known. */
function useGlide(toX: number | undefined, toY: number) {
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const isPlaced = useSharedValue(false);

  useEffect(() => {
    if (toX === undefined) return;
    x.set(isPlaced.get() ? withTiming(toX, MOVE) : toX);
    y.set(isPlaced.get() ? withTiming(toY, MOVE) : toY);
    isPlaced.set(true);
  }, [toX, toY, x, y, isPlaced]);

  return useAnimatedStyle(() => ({
    opacity: isPlaced.get() ? 1 : 0,
    transform: [{ translateX: x.get() }, { translateY: y.get() }],
  }));
}
