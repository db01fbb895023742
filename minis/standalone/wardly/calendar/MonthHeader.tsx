import { Text, useMinisDimensions, useReportInteraction } from "@app/minis-sdk";
import { StyleSheet, View } from "react-native";
import { SizedIconButton } from "./SizedIconButton";

interface Props {
  month: string;
  year: number;
  onPrevMonth?: () => void;
  onNextMonth?: () => void;
  showPrevButton?: boolean;
  showNextButton?: boolean;
}

const LARGEST = 40;
/** What the buttons take of the width. */
const SIDES = 124;
/** As a share of the font's size. */
const LETTER_WIDTH = 0.56;

export function MonthHeader({
  month,
  year,
  onPrevMonth,
  onNextMonth,
  showPrevButton = true,
  showNextButton = true,
}: Props) {
  const { width } = useMinisDimensions();
  const title = `${month} ${year}`;
  return (
    <View style={styles.header}>
      <Turn
        icon="back"
        label="Previous month"
        value="previous_month_pressed"
        {...{ isShown: showPrevButton, turn: onPrevMonth }}
      />
      <View style={styles.middle}>
        <Text
          variant="heroBold"
          accessibilityRole="header"
          accessibilityLiveRegion="polite"
          numberOfLines={1}
          // Long months are smaller. Browsers don't fit texts by themselves.
          fontSize={Math.min(LARGEST, (width - SIDES) / (title.length * LETTER_WIDTH))}
          maxFontSizeMultiplier={1}
          textAlign="center"
          marginBottom="space-4"
          style={styles.month}
        >
          {title}
        </Text>
      </View>
      <Turn
        icon="forward"
        label="Next month"
        value="next_month_pressed"
        {...{ isShown: showNextButton, turn: onNextMonth }}
      />
    </View>
  );
}

interface TurnProps {
  icon: "back" | "forward";
  label: string;
  value: string;
  isShown: boolean;
  turn?: () => void;
}

function Turn({ icon, label, value, isShown, turn }: TurnProps) {
  const reportInteraction = useReportInteraction();
  if (!isShown) return <View style={styles.blank} />;
  return (
    <View style={styles.side}>
      <SizedIconButton
        name={icon}
        accessibilityLabel={label}
        iconSize="m"
        buttonSize="md"
        variant="plain"
        disabled={!turn}
        onPress={() => {
          reportInteraction({ interactionType: "calendar_view_header_nav_button", interactionValue: value });
          turn?.();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: "row",
    alignItems: "flex-end",
    justifyContent: "space-between",
    width: "100%",
    paddingHorizontal: 8,
    marginBottom: 10,
  },
  side: { width: 50, marginBottom: 20, alignItems: "center" },
  blank: { width: 50, height: 50 },
  middle: { flex: 1, alignItems: "center", marginVertical: 20 },
  month: { color: "#121212" },
});
