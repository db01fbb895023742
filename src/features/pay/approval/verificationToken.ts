import { KeychainStorage } from "@/core/storage/KeychainStorage";
import { ASYNC_STORAGE_KEYS } from "@/core/storage/keys";

const { payVerificationToken, payVerificationExpiresAt } = ASYNC_STORAGE_KEYS;

const textIn = async (key: string) => {
  const value = await KeychainStorage.get(key);
  return value === null ? null : String(value);
};

/** Keeps what a purchase was last approved with, and until when that holds. Whoever loads it compares the time. */
export async function saveVerificationToken(token: string, expiresAt: string) {
  await Promise.all([
    KeychainStorage.set(payVerificationToken, token),
    KeychainStorage.set(payVerificationExpiresAt, expiresAt),
  ]);
}

export async function loadVerificationToken() {
  const [token, expiresAt] = await Promise.all([
    textIn(payVerificationToken),
    textIn(payVerificationExpiresAt),
  ]);
  return { token, expiresAt };
}

export async function clearVerificationToken() {
  await Promise.all([
    KeychainStorage.remove(payVerificationToken),
    KeychainStorage.remove(payVerificationExpiresAt),
  ]);
}
