import * as Crypto from "expo-crypto";

/** A random UUID of version 4. */
export const randomUUID = (): string => globalThis.crypto?.randomUUID?.() ?? Crypto.randomUUID();
