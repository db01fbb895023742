import { Text } from "@app/minis-sdk";
import { StyleSheet, View } from "react-native";
import { colors, looks } from "../look";
import type { SkinAnalysisResult } from "../types";
import { SectionTitle } from "./SectionTitle";

interface Props {
  concerns?: SkinAnalysisResult["skinConcerns"];
  title?: string;
  sectionTitle?: string;
}

/** What was seen on the skin. Nothing at all if there is nothing. */
export function SkinConcernsCard({ concerns = [], title = "Identified Skin Concerns", sectionTitle }: Props) {
  const last = concerns.at(-1);
  if (!last) return null;
  return (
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
        {title}
      </Text>
      {concerns.map(({ concern, simpleExplanation }, index) => (
        <View key={index} style={concern !== last.concern && styles.separated}>
          <Text variant="bodySmall" fontSize={17} lineHeight={24} fontWeight="bold" style={looks.ink}>
            {concern}
          </Text>
          <Text variant="bodySmall" fontSize={14} lineHeight={20} style={looks.soft}>
            {simpleExplanation}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 26 },
  title: { marginBottom: 16 },
  separated: { paddingBottom: 16, marginBottom: 16, borderBottomWidth: 1, borderBottomColor: colors.faint },
});
