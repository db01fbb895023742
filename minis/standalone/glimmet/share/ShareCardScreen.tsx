/*
 * Shows a skin analysis as a card that can be shared as a picture. The route's params go two ways:
 * to ResultCard, which draws them, and to useShareCard, which needs the skin type and the
 * description for the link and its message. The card ref joins the two, since it marks the view
 * around ResultCard as the one to capture, which leaves the button below out of the picture. The
 * hook's isSharing comes back to that button as a spinner. Page, card and dividing line take their
 * colours from the skin type.
 */
import { Icon, Image, INCOMING_EASING, Spinner, Text, useSafeAreaInsets } from "@app/minis-sdk";
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { LinearGradient } from "expo-linear-gradient";
import { useEffect, useRef } from "react";
import { type HostInstance, Pressable, ScrollView, StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { looks, MAX_WIDTH } from "../look";
import { extractTopIngredients } from "../products/ingredients";
import { SkinTypeIcon } from "../results/SkinTypeIcon";
import { ScreenHeader } from "../ScreenHeader";
import type { Routes } from "../types";
import { formatTip } from "./formatTip";
import { getAccentColor, getLighterColor, getScreenBackgroundGradient } from "./skinTypeColors";
import { useShareCard } from "./useShareCard";

type Props = NativeStackScreenProps<Routes, "Share.Card">;

const MAX_CONCERNS = 3;
/**
 * Counts the tips that are left after shortening, not those in the analysis.
 */
const MAX_TIPS = 3;

/** An analysis on one card, to be shown to others. */
export function ShareCardScreen({ route: { params } }: Props) {
  const { skinType } = params;
  const { bottom } = useSafeAreaInsets();
  // Set on the inner view, below the one that clips, so the capture takes the full rectangle. That
  // view has collapsable off because Android may otherwise flatten a view that only holds others,
  // and the ref would have no native view to stand for.
  const card = useRef<HostInstance>(null);
  // handleShare logs what fails while sharing instead of passing it on, so the press can drop its
  // promise with void.
  const { isSharing, handleShare } = useShareCard(card, params);
  // The card comes in at 96% of its size and grows to 100% within 300 ms. A shared value drives
  // this without rendering the screen again at each step.
  const scale = useSharedValue(0.96);
  // The shared value stays the same object between renders, so this runs on mount and a later
  // render, such as the one when isSharing changes, doesn't start the entrance over.
  useEffect(() => {
    scale.value = withTiming(1, { duration: 300, easing: INCOMING_EASING });
  }, [scale]);
  const entrance = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }));
  return (
    <View style={styles.page}>
      <LinearGradient colors={getScreenBackgroundGradient(skinType)} style={StyleSheet.absoluteFill} />
      <ScreenHeader title="Share your result" />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: 24 + bottom }]}>
        <Animated.View style={[styles.card, entrance]}>
          <View style={styles.clip}>
            {/* The picture has no round corners. */}
            <View ref={card} collapsable={false}>
              <ResultCard {...params} />
            </View>
          </View>
          <View style={styles.buttonRow}>
            <ShareButton isSharing={isSharing} onPress={() => void handleShare()} />
          </View>
        </Animated.View>
      </ScrollView>
    </View>
  );
}

/** All that is in the picture. */
function ResultCard({
  imageUri,
  skinType,
  generalDescription,
  skinConcerns,
  skincareTips,
  productRecommendations,
}: Routes["Share.Card"]) {
  // Keeps the order of the analysis and drops what comes after the third. An empty list stays
  // empty, and Column then says "None found".
  const concerns = skinConcerns.slice(0, MAX_CONCERNS).map(({ concern }) => concern);
  // A tip that is nothing but brackets shortens to an empty text, and it has to go before the cut.
  // Of "(SPF 30)", "Daily cleansing", "Drink water" and "Sleep well" the card shows "cleansing",
  // "Drink water" and "Sleep well"; cutting first would leave only two.
  const tips = skincareTips.map(formatTip).filter(Boolean).slice(0, MAX_TIPS);
  return (
    <LinearGradient colors={["#FFFFFF", getLighterColor(skinType)]} style={styles.result}>
      <Image source={{ uri: imageUri }} style={styles.photo} />
      <SkinTypeIcon skinType={skinType} />
      <Text textAlign="center" fontSize={20} lineHeight={26} fontWeight="bold" style={styles.title}>
        {`My skin type is ${skinType}`}
      </Text>
      <Text textAlign="center" fontSize={16} lineHeight={22} style={styles.subtitle}>
        Here is what it likes
      </Text>
      <Text textAlign="center" fontSize={14} lineHeight={20} style={[looks.soft, styles.description]}>
        {generalDescription}
      </Text>
      <View style={[styles.line, { backgroundColor: getAccentColor(skinType) }]} />
      <View style={styles.columns}>
        <Column title="Concerns" items={concerns} nothing="None found" />
        <View style={styles.between} />
        <Column
          title="Top ingredients"
          items={extractTopIngredients(productRecommendations)}
          nothing="Go on as you do"
        />
      </View>
      {tips.length > 0 && (
        <View style={styles.tips}>
          <Column title="Tips" items={tips} />
        </View>
      )}
      <Text textAlign="center" fontSize={13} lineHeight={18} style={styles.footer}>
        Made with Glimmet on Tovo
      </Text>
    </LinearGradient>
  );
}

interface ColumnProps {
  title: string;
  items: readonly string[];
  /** Stands there without items. */
  nothing?: string;
}

/**
 * Only an empty list with a text in nothing is replaced, by that one line: [] and "None found" are
 * drawn as ["None found"]. Without that text an empty list leaves the title alone. The index is
 * the key because two items may read the same, and equal keys would clash.
 */
const Column = ({ title, items, nothing }: ColumnProps) => (
  <View style={styles.column}>
    <Text
      maxFontSizeMultiplier={1.5}
      textAlign="center"
      fontSize={16}
      lineHeight={22}
      fontWeight="700"
      style={styles.columnTitle}
    >
      {title}
    </Text>
    {(items.length || !nothing ? items : [nothing]).map((item, index) => (
      <Text
        key={index}
        textAlign="center"
        fontSize={13}
        lineHeight={18}
        fontWeight="500"
        style={[looks.soft, styles.item]}
      >
        {item}
      </Text>
    ))}
  </View>
);

/**
 * Stays pressable while isSharing is true: it is handleShare that ignores a further press, after
 * reporting it. The spinner only takes the icon's place, and aria-busy tells the same to a screen
 * reader.
 */
const ShareButton = ({ isSharing, onPress }: { isSharing: boolean; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="Share"
    aria-busy={isSharing}
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <LinearGradient
      colors={["#FFFFFF", "#E4D6FB"]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={styles.fill}
    >
      {isSharing ? <Spinner /> : <Icon name="share-ios" size="s" color="text-fixed-dark" />}
      <Text
        maxFontSizeMultiplier={1.6}
        fontSize={18}
        lineHeight={24}
        letterSpacing={0.5}
        style={styles.label}
      >
        Share
      </Text>
    </LinearGradient>
  </Pressable>
);

/**
 * Some of these numbers hang together. The clip's radius of 23 is the card's 24 less its border of
 * 1, so the corners run parallel. The fill's height of 52 and the button's two borders of 1 make
 * its 54. Each column has flex 1, so two share the row equally beside the divider, and the single
 * one for tips fills its row.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "#FAFAFA" },
  content: { alignItems: "center", paddingTop: 24, paddingHorizontal: 16 },
  card: {
    width: "100%",
    maxWidth: MAX_WIDTH,
    minHeight: 650,
    marginBottom: 20,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: "rgba(0, 0, 0, 0.06)",
    backgroundColor: "#FFFFFF",
    boxShadow: "0 6px 12px rgba(0, 0, 0, 0.1)",
  },
  clip: { borderRadius: 23, overflow: "hidden" },
  result: { alignItems: "center", padding: 24 },
  photo: {
    width: 120,
    height: 120,
    marginTop: 20,
    marginBottom: 16,
    borderRadius: 20,
    borderWidth: 3,
    borderColor: "#FFFFFF",
  },
  title: { color: "#333333" },
  subtitle: { color: "#666666", marginBottom: 16 },
  description: { maxWidth: "95%" },
  line: { alignSelf: "stretch", height: 1, marginVertical: 16 },
  columns: { flexDirection: "row", alignSelf: "stretch", minHeight: 120 },
  between: { width: 1, backgroundColor: "rgba(0, 0, 0, 0.1)" },
  column: { flex: 1, alignItems: "center", paddingHorizontal: 8 },
  columnTitle: { color: "#333333", marginBottom: 12 },
  item: { maxWidth: "95%", marginBottom: 6 },
  tips: { alignSelf: "stretch", flexDirection: "row", marginTop: 16 },
  footer: { color: "#888888", marginTop: 24 },
  buttonRow: { paddingVertical: 16, paddingHorizontal: 24 },
  button: {
    minHeight: 54,
    borderRadius: 100,
    borderWidth: 1,
    borderColor: "#333333",
    overflow: "hidden",
    boxShadow: "0 4px 12px rgba(138, 112, 214, 0.3)",
  },
  pressed: { opacity: 0.9, transform: [{ scale: 0.98 }] },
  fill: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 12, minHeight: 52 },
  label: { color: "#000000" },
});
