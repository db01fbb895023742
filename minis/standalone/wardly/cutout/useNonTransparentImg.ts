import { readPixels } from "@app/minis-sdk";
import { useEffect, useState } from "react";
import { LRUCache } from "./LRUCache";
import { findOpaqueBounds, type OpaqueBounds } from "./opaqueBounds";

interface Scan {
  /** Of the picture as it was read, in whose pixels the bounds are. */
  width: number;
  height: number;
  /** Undefined for an empty picture. */
  bounds?: OpaqueBounds;
}

/** By address: pictures of one size can look alike in every corner. */
const scans = new LRUCache<string, Scan>(50);
/** In pixels. Reading them all would take a phone seconds. */
const LONGEST_SIDE = 400;

async function scan(address: string): Promise<Scan> {
  const pixels = await readPixels(address, LONGEST_SIDE);
  const { width, height } = pixels;
  const found = { width, height, bounds: findOpaqueBounds(pixels) };
  scans.set(address, found);
  return found;
}

/**
 * Finds the visible part of a picture, once it is there to be read. Undefined until it is known, null where the picture
 * can't be read.
 */
export function useNonTransparentImg(address: string | undefined): Scan | null | undefined {
  const [read, setRead] = useState<{ address: string; scan: Scan | null }>();
  useEffect(() => {
    if (address === undefined) return;
    let isCurrent = true;
    const finish = (result: Scan | null) => isCurrent && setRead({ address, scan: result });
    const known = scans.get(address);
    if (known) finish(known);
    else {
      scan(address).then(finish, (error) => {
        console.log("The picture can't be measured:", error);
        finish(null);
      });
    }
    return () => {
      isCurrent = false;
    };
  }, [address]);
  return read?.address === address ? read?.scan : undefined;
}
