import { filePart, minisFetch } from "@app/minis-legacy-sdk";
import { PARTNERS } from "@app/minis-platform/partners";
import { delay } from "es-toolkit/promise";
import type { Face } from "../types";

const BACKEND_SERVER = PARTNERS.torvick;
const API = `${BACKEND_SERVER}/api/corvane/virtualTryOn/polling`;

export const POLLINT_INTERVAL_MS = 3000;
/** So many questions in a row may go without an answer. */
const PATIENCE = 3;

interface Product {
  corvaneDomain: string;
  corvaneId: string;
}

/** Gives the address of a picture on which the face wears the product. Rejects soon after `signal` says so. */
export async function generate(face: Face, product: Product, signal: AbortSignal): Promise<string> {
  const response = await send(face, product, signal);
  if (response.status !== 200) throw new Error(`The try-on was refused: HTTP ${response.status}`);
  const { generationId } = await response.json();
  if (!generationId) throw new Error("The try-on has no id");

  const address = `${API}/result?generationId=${encodeURIComponent(generationId)}`;
  let lostAnswers = 0;
  for (;;) {
    await delay(POLLINT_INTERVAL_MS, { signal });
    const answer = await ask(address, signal).catch((error) => {
      if (signal.aborted || ++lostAnswers === PATIENCE) throw error;
    });
    if (!answer) continue;
    lostAnswers = 0;
    if (answer.status === "processing") continue;
    if (answer.status !== "done" || !answer.imageUrl) throw new Error(`The try-on is ${answer.status}`);
    return answer.imageUrl;
  }
}

async function ask(address: string, signal: AbortSignal): Promise<{ status?: string; imageUrl?: string }> {
  const response = await minisFetch(address, { headers: { Accept: "application/json" }, signal });
  if (!response.ok) throw new Error(`The try-on can't be asked for: HTTP ${response.status}`);
  return response.json();
}

async function send(face: Face, { corvaneDomain, corvaneId }: Product, signal: AbortSignal) {
  if ("avatar" in face) {
    return minisFetch(`${API}/faceGenerateViaLink`, {
      method: "POST",
      headers: { Accept: "application/json", "Content-Type": "application/json" },
      body: JSON.stringify({ corvaneDomain, corvaneId, facePhotoUrl: face.avatar.imageUrl }),
      signal,
    });
  }
  const body = new FormData();
  body.append("corvaneDomain", corvaneDomain);
  body.append("corvaneId", corvaneId);
  body.append("image", await filePart(face.photo, "image"));
  const headers = { Accept: "application/json" };
  return minisFetch(`${API}/faceGenerateViaUpload`, { method: "POST", headers, body, signal });
}
