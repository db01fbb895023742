import { minisFetch } from "@app/minis-sdk";
import { withTimeout } from "es-toolkit/promise";
import { ENDPOINTS } from "../endpoints";
import { wait } from "../wait";
import { buildSeasonId } from "./seasons";

interface PaletteAnswer {
  message?: string;
  recommended_season_palette?: { variation?: string; season?: string };
}

const ATTEMPTS = 30;
const PAUSE = 1000;
/** So long, in milliseconds, an answer may take. */
const TIMEOUT = 30_000;

/** Asks which season suits the uploaded photos, until the answer is there. It may never come. */
export async function submitPhotoForColorAnalysis(resource_urls: string[]): Promise<PaletteAnswer> {
  for (let attempt = 1; ; attempt++) {
    const ask = () =>
      minisFetch(ENDPOINTS.GENERATE_PALETTE, {
        method: "POST",
        headers: { "Content-Type": "application/json" },
        body: JSON.stringify({ resource_urls }),
      });
    const response = await withTimeout(ask, TIMEOUT);
    if (!response.ok) throw new Error("Failed to generate color palette");
    const answer: PaletteAnswer = await response.json();
    if (answer.message !== "Still generating the palette") return answer;
    await wait(PAUSE);
    if (attempt === ATTEMPTS) return answer;
  }
}

interface UploadedPhoto {
  /** For views. */
  imageUrl?: string;
  /** For the server. */
  resourceUrl: string;
}

async function handleAnalyzeImage({ imageUrl = "", resourceUrl }: UploadedPhoto) {
  try {
    const answer = await submitPhotoForColorAnalysis([resourceUrl]);
    const { variation, season } = answer.recommended_season_palette ?? {};
    if (!variation || !season) throw new Error("Invalid response format from API");
    return { paletteId: buildSeasonId(variation, season), image: imageUrl };
  } catch (cause) {
    throw new Error("Failed to analyze your photo. Please try again.", { cause });
  }
}

export const usePalleteSeason = () => ({ handleAnalyzeImage });
