import { optimizeImageUrl, Text, Touchable, useMinisDimensions } from "@app/minis-sdk";
import { groupBy } from "es-toolkit/array/groupBy";
import { useMemo, useState } from "react";
import { StyleSheet, View } from "react-native";
import { TrimmedOutfitImage } from "../cutout/TrimmedOutfitImage";
import {
  formatDate,
  formatDateStringFromParts,
  getDayFromDateString,
  getDaysInMonth,
  getFirstDayOfMonth,
  getTodayString,
  isFutureDate,
} from "../outfits/dates";
import type { Outfit } from "../types";

const WEEKDAYS = ["Sun", "Mon", "Tue", "Wed", "Thu", "Fri", "Sat"];
const MARGIN = 12;
const GAP = 4;
const NUMBER_HEIGHT = 20;
const UPRIGHT = 2;
/** Of the mini's height, all else on the screen takes so much. */
const REST = 260;
const MIN_HEIGHT = 48;

interface Props {
  month: number;
  year: number;
  outfits: readonly Outfit[];
  chosenDate: string;
  onPressDay: (date: string) => void;
}

/** A month, with what was worn on each day. */
export function MonthGrid({ month, year, outfits, chosenDate, onPressDay }: Props) {
  const mini = useMinisDimensions();
  const byDate = useMemo(() => groupBy(outfits, ({ date }) => date), [outfits]);
  const days = Array.from({ length: getDaysInMonth(year, month) }, (_, index) =>
    formatDateStringFromParts(year, month + 1, index + 1),
  );
  const before = getFirstDayOfMonth(year, month);
  const weeks = Math.ceil((before + days.length) / WEEKDAYS.length);
  // Rounded down, or the last day of a week slips into the next one.
  const width = Math.floor((mini.width - 2 * MARGIN) / WEEKDAYS.length) - GAP;
  const height = Math.max(MIN_HEIGHT, Math.min(width * UPRIGHT, (mini.height - REST) / weeks - GAP));
  return (
    <View style={[styles.grid, { width: (width + GAP) * WEEKDAYS.length }]}>
      {WEEKDAYS.map((name) => (
        <Text
          key={name}
          variant="label"
          color="text-secondary"
          textAlign="center"
          maxFontSizeMultiplier={1.3}
          style={[styles.weekday, { width }]}
        >
          {name}
        </Text>
      ))}
      {Array.from({ length: before }, (_, index) => (
        <View key={index} style={[styles.cell, { width, height }]} />
      ))}
      {days.map((date) => (
        <Day
          key={date}
          {...{ date, width, height }}
          outfits={byDate[date] ?? none}
          isChosen={date === chosenDate}
          onPress={() => onPressDay(date)}
        />
      ))}
    </View>
  );
}

const none: readonly Outfit[] = [];

interface DayProps {
  date: string;
  outfits: readonly Outfit[];
  width: number;
  height: number;
  isChosen: boolean;
  onPress: () => void;
}

function Day({ date, outfits, width, height, isChosen, onPress }: DayProps) {
  const isFuture = isFutureDate(date);
  const imageUrl = outfits.at(-1)?.imageUrl;
  const count = outfits.length;
  /** The day would look as if nothing had been worn. */
  const [hasFailed, setFailed] = useState(false);
  const worn = count > 0 && `, ${count} ${count === 1 ? "outfit" : "outfits"}`;
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={formatDate(date) + (worn || "")}
      aria-selected={isChosen}
      disabled={isFuture}
      onPress={onPress}
      style={[
        styles.cell,
        styles.day,
        { width, height },
        isFuture && styles.future,
        isChosen && styles.chosen,
      ]}
    >
      <Text
        variant={date === getTodayString() ? "captionBold" : "caption"}
        color={date === getTodayString() ? "text-brand" : "text"}
        textAlign="center"
        maxFontSizeMultiplier={1.2}
        style={styles.number}
      >
        {getDayFromDateString(date)}
      </Text>
      {imageUrl && (
        <TrimmedOutfitImage
          uri={optimizeImageUrl(imageUrl)}
          width={width - 2 * GAP}
          height={height - NUMBER_HEIGHT - GAP}
          onLoad={() => setFailed(false)}
          onError={() => setFailed(true)}
        />
      )}
      {(count > 1 || (imageUrl && hasFailed)) && (
        <View style={styles.count}>
          <Text variant="badgeBold" color="text-fixed-light" maxFontSizeMultiplier={1.2}>
            {count}
          </Text>
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", alignSelf: "center" },
  weekday: { marginHorizontal: GAP / 2, marginBottom: GAP },
  cell: { marginHorizontal: GAP / 2, marginBottom: GAP },
  day: { borderRadius: 10, backgroundColor: "#FFFFFF", overflow: "hidden" },
  future: { opacity: 0.4 },
  // Inside, so that the picture stays in its place.
  chosen: { boxShadow: "inset 0 0 0 2px #5433EB" },
  number: { height: NUMBER_HEIGHT, paddingTop: 2 },
  count: {
    position: "absolute",
    right: 3,
    bottom: 3,
    minWidth: 16,
    alignItems: "center",
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: "#5433EB",
  },
});
