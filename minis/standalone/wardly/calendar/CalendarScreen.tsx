import { Button, Text, useSafeAreaInsets } from "@app/minis-sdk";
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import {
  formatDate,
  getMonthName,
  getRelativeMonthYear,
  getTodayString,
  isPastDate,
  parseDate,
} from "../outfits/dates";
import { useOutfits } from "../outfits/OutfitProvider";
import { useImageProcessing } from "../photo/ImageProcessingProvider";
import { useOutfitPhoto } from "../photo/useOutfitPhoto";
import type { Routes } from "../types";
import { MonthGrid } from "./MonthGrid";
import { MonthHeader } from "./MonthHeader";
import { useOutfitViewer } from "./useOutfitViewer";

const monthOf = (date: string) => {
  const noon = parseDate(date);
  return { month: noon.getMonth(), year: noon.getFullYear() };
};

/** The mini's home: a month's outfits, and the way to a new one. */
export function CalendarScreen({ route }: NativeStackScreenProps<Routes, "Calendar.Home">) {
  const isFirstLoad = route.params?.isFirstLoad;
  const { outfits, refreshOutfits } = useOutfits();
  const { outfitDate, setOutfitDate } = useImageProcessing();
  const openViewer = useOutfitViewer();
  const { takePhoto, choosePhoto } = useOutfitPhoto();
  const { top, bottom } = useSafeAreaInsets();
  const [shown, setShown] = useState(() => monthOf(outfitDate));
  const today = monthOf(getTodayString());
  const isNewest = shown.year === today.year && shown.month === today.month;

  function turn(offset: number) {
    setShown(getRelativeMonthYear(shown.month, shown.year, offset));
    // Nobody adds to a day that is out of sight.
    setOutfitDate(getTodayString());
  }

  // At first the entry screen has just asked for them.
  useEffect(() => {
    if (!isFirstLoad) void refreshOutfits();
  }, [isFirstLoad, refreshOutfits]);

  function pressDay(date: string) {
    setOutfitDate(date);
    const first = outfits.find((outfit) => outfit.date === date);
    if (first) openViewer(first);
  }

  return (
    <ScrollView
      alwaysBounceVertical={false}
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingTop: top, paddingBottom: bottom }]}
    >
      <View>
        <MonthHeader
          month={getMonthName(shown.month)}
          year={shown.year}
          onPrevMonth={() => turn(-1)}
          onNextMonth={() => turn(1)}
          showNextButton={!isNewest}
        />
        <MonthGrid {...shown} outfits={outfits} chosenDate={outfitDate} onPressDay={pressDay} />
      </View>
      <View style={styles.next}>
        <Text variant="subtitle" textAlign="center">
          {isPastDate(outfitDate)
            ? `What did you wear on ${formatDate(outfitDate, { month: "long", day: "numeric" })}?`
            : "What are you wearing today?"}
        </Text>
        <View style={styles.buttons}>
          <Button
            size="l"
            leftIcon="camera"
            text="Camera"
            accessibilityLabel="Take a photo"
            style={styles.button}
            onPress={takePhoto}
          />
          <Button
            size="l"
            variant="secondary"
            leftIcon="photo"
            text="Gallery"
            accessibilityLabel="Choose a photo"
            style={styles.button}
            onPress={choosePhoto}
          />
        </View>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: "#F0F0EC" },
  content: { flexGrow: 1, justifyContent: "space-between" },
  next: { gap: 12, padding: 20 },
  // With large text they stand one above the other.
  buttons: { flexDirection: "row", flexWrap: "wrap", gap: 12 },
  button: { flexGrow: 1 },
});
