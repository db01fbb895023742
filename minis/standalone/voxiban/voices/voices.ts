/** As the speech service calls them. */
export const AVAILABLE_VOICES = [
  "Jennifer (English (US)/American)",
  "Ava (English (AU)/Australian)",
  "Tilly (English (AU)/Australian)",
  "Sterling (English (GB)/British)",
  "Madison (English (IE)/Irish)",
  "Furio (English (IT)/Italian)",
  "Lumi (English (FI)/Finnish)",
] as const;

export const DEFAULT_VOICES: readonly string[] = AVAILABLE_VOICES.slice(0, 2);

export const VOICE_SETTINGS_KEY = "podcast_voice_settings";

/** Undefined for what is no filled list of texts: with that, no review could be spoken. */
export function readVoices(stored: string | null): readonly string[] | undefined {
  if (!stored) return undefined;
  const voices: unknown = JSON.parse(stored);
  const isRight = Array.isArray(voices) && voices.length > 0 && voices.every((voice) => isFilled(voice));
  return isRight ? voices : undefined;
}

const isFilled = (voice: unknown) => typeof voice === "string" && voice !== "";
