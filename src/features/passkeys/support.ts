import { useEffect, useState } from "react";
import { credentialManager } from "@/platform/passkeys";

/** A test that fails counts as a no. */
export async function checkSupport(): Promise<boolean> {
  try {
    return (await credentialManager?.checkPasskeySupport()) ?? false;
  } catch (error) {
    console.warn(error);
    return false;
  }
}

/** Whether this phone can hold passkeys; no until that is known. */
export function usePasskeySupported() {
  const [isSupported, setIsSupported] = useState<boolean>();
  useEffect(() => {
    void checkSupport().then(setIsSupported);
  }, []);
  return { isPasskeySupported: isSupported ?? false, isLoading: isSupported === undefined, checkSupport };
}
