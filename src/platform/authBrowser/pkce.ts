import { CryptoDigestAlgorithm, CryptoEncoding, digestStringAsync } from "expo-crypto";
import { randomUUID } from "@/platform/random";

/** A fresh secret, and what a site may see of it before the secret is shown (RFC 7636, "S256"). */
export async function createPkceVerifierChallenge() {
  const verifier = randomUUID() + randomUUID();
  const hash = await digestStringAsync(CryptoDigestAlgorithm.SHA256, verifier, {
    encoding: CryptoEncoding.BASE64,
  });
  const challenge = hash.replaceAll("+", "-").replaceAll("/", "_").replaceAll("=", "");
  return { verifier, challenge };
}
