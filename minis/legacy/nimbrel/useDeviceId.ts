import { randomUUID, useAsyncStorage } from "@app/minis-legacy-sdk";
import { useEffect, useState } from "react";

const KEY = "deviceId";

/** Made once and kept. Empty until the phone has answered. */
export function useDeviceId() {
  const storage = useAsyncStorage();
  const [deviceId, setDeviceId] = useState("");
  useEffect(() => {
    async function readOrMake() {
      const stored = await storage.getItem(KEY);
      if (stored) return setDeviceId(stored);
      const made = randomUUID();
      setDeviceId(made);
      await storage.setItem(KEY, made);
    }
    readOrMake().catch((error) => {
      console.warn("The device's id could not be read or kept", error);
      // For this run alone: the stored one may still be there.
      setDeviceId((made) => made || randomUUID());
    });
  }, [storage]);
  return deviceId;
}
