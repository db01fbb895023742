import { useAsyncStorage } from "@app/minis-sdk";
import { useEffect, useState } from "react";

/** Where the address of a photo without its background is kept. A browser's photo is its own, very long address. */
export const cutOutKey = (imageUri: string) => `bg-removed:${imageUri.slice(-200)}`;

/** That address, if it is there by now. */
export function useCutOut(imageUri: string) {
  const { getItem } = useAsyncStorage();
  const [cutOut, setCutOut] = useState<string>();
  useEffect(() => {
    getItem({ key: cutOutKey(imageUri) }).then(
      (address) => address && setCutOut(address),
      () => undefined,
    );
  }, [getItem, imageUri]);
  return cutOut;
}
