import { checkTrustedDomain, useFalAi, useMountedRef } from "@app/minis-sdk";
import { useRef } from "react";
import type { AudioSegment, FavoriteProduct, ReviewedProduct } from "../types";
import { useStoredVoices } from "../voices/useVoiceSettings";
import { promptFor, readScript } from "./script";

// Times in milliseconds. In five minutes each service takes 200 questions how far its jobs are: of five products that
// makes 40 for each script, and ten for each of up to 20 spoken pieces.
const SCRIPT = { model: "fal-ai/any-llm", pollInterval: 1500, patience: 50_000 };
const SPEECH = { model: "fal-ai/playai/tts/v3", pollInterval: 4000, patience: 32_000 };

/** In seconds. The player moves on so long before a piece's stated end. */
const EARLY = 0.7;
const CHARACTERS_A_SECOND = 15;

/** Has products reviewed and the reviews spoken. */
export function useReviewGenerator() {
  const fal = useFalAi();
  const loadVoices = useStoredVoices();
  /** By product and voices. Also those that are on their way. */
  const reviews = useRef(new Map<string, Promise<AudioSegment[]>>());
  const isOpen = useMountedRef();

  async function run<Data>({ model, ...pace }: typeof SCRIPT, input: object) {
    const { data } = await fal.subscribe<Data | null>(model, {
      input,
      ...pace,
      onQueueUpdate() {
        // Nobody would ask any further.
        if (!isOpen.current) throw new Error("The mini was closed");
      },
    });
    return data;
  }

  async function speak(input: string, voice: string): Promise<AudioSegment> {
    const data = await run<{ audio?: { url?: unknown; duration?: unknown } }>(SPEECH, { input, voice });
    const { url, duration } = data?.audio ?? {};
    if (typeof url !== "string" || !url || !checkTrustedDomain(url)) {
      throw new Error("The speech service gave no sound");
    }
    const isKnown = typeof duration === "number" && duration > 0;
    return { url, duration: isKnown ? duration : input.length / CHARACTERS_A_SECOND };
  }

  async function review(product: FavoriteProduct, voices: readonly string[]) {
    const input = { prompt: promptFor(product), model: "openai/gpt-4o-mini" };
    const lines = readScript((await run<{ output?: unknown }>(SCRIPT, input))?.output);
    if (!lines.length) throw new Error("The language model wrote nothing");
    const pieces = await Promise.all(
      lines.map((line, index) => speak(line, voices[index % voices.length] as string)),
    );
    // Else the last words of all but the last piece would be cut off.
    return pieces.map(({ url, duration }, index) => ({
      url,
      duration: index < pieces.length - 1 ? duration + EARLY : duration,
    }));
  }

  function reviewOnce(product: FavoriteProduct, voices: readonly string[]) {
    const key = JSON.stringify([product.productId, ...voices]);
    const known = reviews.current.get(key);
    if (known) return known;
    const made = review(product, voices);
    reviews.current.set(key, made);
    made.catch(() => reviews.current.delete(key));
    return made;
  }

  /** Without those whose review fails; rejects if that are all. */
  async function generateAudioForProducts(products: readonly FavoriteProduct[]): Promise<ReviewedProduct[]> {
    const voices = await loadVoices();
    const results = await Promise.allSettled(products.map((product) => reviewOnce(product, voices)));
    const failures: unknown[] = [];
    const reviewed = products.flatMap((product, index) => {
      const result = results[index];
      if (result?.status === "fulfilled") return { ...product, audioSegments: result.value };
      failures.push(result?.reason);
      return [];
    });
    if (!reviewed.length) throw failures[0] ?? new Error("There is nothing to review");
    if (failures.length) console.log("Some products have no review:", failures);
    return reviewed;
  }
  return { generateAudioForProducts };
}
