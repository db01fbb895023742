/*
 * Lists the voices on offer and lets the user pick two, whose order decides who begins. The picks
 * stay in this screen until Save hands them to useVoiceSettings, which stores them. Before the
 * first press the stored choice is shown, and afterwards the changed one takes its place. The list
 * waits for isLoaded, so the defaults don't flash up as if they had been chosen.
 */
import { Button, Text, Touchable, useReportInteraction, useSafeAreaInsets } from "@app/minis-sdk";
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { colors } from "../look";
import { ScreenHeader } from "../ScreenHeader";
import { TurnBadge } from "../TurnBadge";
import { useAppNavigation } from "../useAppNavigation";
import { useVoiceSettings } from "./useVoiceSettings";

/** Where the user chooses who speaks: the first voice begins. */
export function VoiceSettings() {
  const navigation = useAppNavigation();
  const reportInteraction = useReportInteraction();
  const { bottom } = useSafeAreaInsets();
  const { selectedVoices, setSelectedVoices, isLoaded, availableVoices } = useVoiceSettings();
  // Undefined until the first press. From then on it wins over selectedVoices, even when that
  // changes.
  const [changed, setChanged] = useState<readonly string[]>();
  // Widened to plain strings, since includes on the list of literals would not accept a stored
  // string.
  const known: readonly string[] = availableVoices;
  // A stored voice that is no longer offered could not be taken back.
  const chosen = changed ?? selectedVoices.filter((voice) => known.includes(voice));
  // Stored lists can have another length. If one of two voices is no longer offered, one is left
  // and another must be picked; of three, one must be taken away.
  const isComplete = chosen.length === 2;

  // A new voice goes to the end, and taking one away moves the rest up. From Jennifer and Ava,
  // pressing Jennifer and then Lumi gives Ava first and Lumi second.
  const toggle = (voice: string) =>
    setChanged(chosen.includes(voice) ? chosen.filter((each) => each !== voice) : [...chosen, voice]);
  async function save() {
    reportInteraction({ interactionType: "voice_settings_saved", interactionValue: chosen.join(", ") });
    // A failed write is logged in there and not thrown, so the screen closes either way.
    await setSelectedVoices(chosen);
    navigation.goBack();
  }

  return (
    <View style={styles.page}>
      <ScreenHeader title="Voices" />
      <ScrollView contentContainerStyle={styles.list}>
        <Text fontSize={16} lineHeight={22} style={styles.soft}>
          Choose the two who talk about your products.
        </Text>
        {isLoaded &&
          availableVoices.map((voice) => {
            // 1 or 2 for the place in the talk, and 0 for a voice that isn't chosen, as indexOf
            // then gives -1.
            const turn = chosen.indexOf(voice) + 1;
            // Once two are chosen, the rest can't be pressed. The chosen ones still can, else no
            // choice could be undone.
            const isDisabled = !turn && chosen.length >= 2;
            const { name, accent } = describe(voice);
            return (
              <Touchable
                key={voice}
                accessibilityRole="checkbox"
                accessibilityLabel={`${name}, ${accent}`}
                aria-checked={turn > 0}
                aria-disabled={isDisabled}
                disabled={isDisabled}
                onPress={() => toggle(voice)}
                style={[styles.voice, turn > 0 && styles.chosen, isDisabled && styles.disabled]}
              >
                <View style={styles.texts}>
                  <Text fontSize={16} lineHeight={22} fontWeight="600" style={styles.ink}>
                    {name}
                  </Text>
                  <Text fontSize={14} lineHeight={20} style={styles.soft}>
                    {accent}
                  </Text>
                </View>
                {turn > 0 && <TurnBadge turn={turn} />}
              </Touchable>
            );
          })}
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: bottom + 16 }]}>
        <Button
          text={isComplete ? "Save" : "Choose two voices"}
          size="l"
          disabled={!isComplete}
          onPress={save}
        />
      </View>
    </View>
  );
}

/** "Ava (English (AU)/Australian)" is Ava, who sounds Australian. */
function describe(voice: string) {
  // Cuts out " (English (AU)/" and the last bracket, which leaves "Ava" and "Australian". The
  // greedy match runs to the last slash, past the inner brackets. A text without these parts stays
  // whole as the name, with an empty accent.
  const [name = voice, accent = ""] = voice.split(/ \(.*\/|\)$/);
  return { name, accent };
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { gap: 12, padding: 16, paddingTop: 4 },
  voice: {
    flexDirection: "row",
    alignItems: "center",
    padding: 14,
    borderRadius: 16,
    borderWidth: 2,
    borderColor: "#FFFFFF",
    backgroundColor: "#FFFFFF",
  },
  chosen: { borderColor: colors.plate },
  disabled: { opacity: 0.5 },
  texts: { flex: 1 },
  footer: { paddingTop: 12, paddingHorizontal: 16 },
  ink: { color: colors.ink },
  soft: { color: colors.soft },
});
