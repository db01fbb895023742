import { Divider, Text } from "@app/minis-sdk";
import { StyleSheet, View } from "react-native";
import { colors, looks } from "../look";
import type { RoutineStep } from "../types";
import { RoundNumber } from "./RoundNumber";
import { SectionTitle } from "./SectionTitle";

interface Props {
  routine: readonly RoutineStep[];
  /** "morning"; any other is the evening's. */
  routineType: string;
  sectionTitle?: string;
}

export const RoutineCard = ({ routine, routineType, sectionTitle }: Props) => (
  <View style={[looks.card, styles.card]}>
    {sectionTitle && <SectionTitle>{sectionTitle}</SectionTitle>}
    <Text
      accessibilityRole="header"
      variant="bodyLargeBold"
      textAlign="center"
      fontSize={18}
      lineHeight={24}
      style={[looks.ink, styles.title]}
    >
      {routineType === "morning" ? "Morning Routine ☀\uFE0F" : "Evening Routine 🌙"}
    </Text>
    {routine.map((step, index) => (
      <RoutineStepItem key={index} step={step} index={index} isLast={index === routine.length - 1} />
    ))}
  </View>
);

interface StepProps {
  step: RoutineStep;
  index: number;
  isLast: boolean;
}

const RoutineStepItem = ({ step, index, isLast }: StepProps) => (
  <>
    <View style={styles.step}>
      <View style={styles.head}>
        <RoundNumber value={index + 1} />
        <Text variant="bodyLargeBold" flex={1} fontSize={18} lineHeight={24} style={looks.ink}>
          {step.product}
        </Text>
      </View>
      <Text variant="bodySmall" fontSize={14} lineHeight={20} style={looks.soft}>
        {step.instruction}
      </Text>
    </View>
    {!isLast && <Divider opacity={0.2} />}
  </>
);

const styles = StyleSheet.create({
  card: { paddingTop: 26, paddingHorizontal: 26, paddingBottom: 10 },
  title: { marginBottom: 14 },
  step: { gap: 8, paddingVertical: 16, borderTopWidth: 1, borderTopColor: colors.faint },
  head: { flexDirection: "row", alignItems: "center", gap: 12 },
});
