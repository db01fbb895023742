// The phones' engine has all that browsers offer to every script, but for a source of secure random values.
import { getRandomValues } from "expo-crypto";

const scope = globalThis as { crypto?: Partial<Crypto> };
scope.crypto ??= {};
scope.crypto.getRandomValues ??= getRandomValues as Crypto["getRandomValues"];
