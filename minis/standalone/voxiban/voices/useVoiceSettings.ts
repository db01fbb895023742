/*
 * Reads and writes the chosen voices in the app's storage. useStoredVoices gives a reader that
 * falls back to the defaults, and useVoiceSettings runs it in an effect and keeps the result as
 * state. isLoaded turns true after that read, whether the voices were stored or are the defaults.
 */
import { useAsyncStorage } from "@app/minis-sdk";
import { useCallback, useEffect, useState } from "react";
import { AVAILABLE_VOICES, DEFAULT_VOICES, readVoices, VOICE_SETTINGS_KEY } from "./voices";

/** Gives the function that reads which voices the user has chosen. It never fails. */
export function useStoredVoices() {
  const { getItem } = useAsyncStorage();
  return useCallback(async () => {
    try {
      // The defaults stand in when nothing or no proper list is stored. Text that isn't JSON
      // throws in readVoices and ends in the catch.
      return readVoices(await getItem({ key: VOICE_SETTINGS_KEY })) ?? DEFAULT_VOICES;
    } catch (error) {
      console.log("Failed to load voice settings:", error);
      return DEFAULT_VOICES;
    }
  }, [getItem]);
}

export function useVoiceSettings() {
  const { setItem } = useAsyncStorage();
  const loadVoices = useStoredVoices();
  const [selectedVoices, setVoices] = useState(DEFAULT_VOICES);
  const [isLoaded, setLoaded] = useState(false);
  useEffect(() => {
    // The cleanup turns it off, so a read that ends after unmounting, or after loadVoices has
    // changed, sets nothing.
    let isCurrent = true;
    void loadVoices().then((voices) => {
      if (!isCurrent) return;
      setVoices(voices);
      setLoaded(true);
    });
    return () => {
      isCurrent = false;
    };
  }, [loadVoices]);

  async function setSelectedVoices(voices: readonly string[]) {
    // Any other number leaves both the state and the storage as they were.
    if (voices.length !== 2) {
      console.log("Must select exactly 2 voices");
      return;
    }
    // Set before the write, so the choice holds here even if storing it fails.
    setVoices(voices);
    try {
      await setItem({ key: VOICE_SETTINGS_KEY, value: JSON.stringify(voices) });
    } catch (error) {
      console.log("Failed to save voice settings:", error);
    }
  }
  return { selectedVoices, setSelectedVoices, isLoaded, availableVoices: AVAILABLE_VOICES };
}
