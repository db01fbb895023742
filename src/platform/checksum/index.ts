import { CryptoDigestAlgorithm, digest } from "expo-crypto";

/** The SHA-256 of some bytes, as servers write it: in hexadecimal. */
export async function checksumOf(bytes: Uint8Array<ArrayBuffer>) {
  const sum = await digest(CryptoDigestAlgorithm.SHA256, bytes);
  return Array.from(new Uint8Array(sum), (byte) => byte.toString(16).padStart(2, "0")).join("");
}
