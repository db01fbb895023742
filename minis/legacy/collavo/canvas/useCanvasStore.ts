import { useAsyncStorage, useOnAppStateChange } from "@app/minis-legacy-sdk";
import { useEffect, useMemo, useRef } from "react";
import type { CanvasRecord } from "../board";
import type { DraftIdentity } from "./records";

const STORE_KEY = "DRAFT_CANVAS_DATA";
const QUIET_PERIOD = 1000;

/** A new board that isn't published yet. */
interface WorkingCopy extends CanvasRecord {
  /** Of the board that it becomes. */
  key?: string;
  savedAs?: DraftIdentity;
  /** As it is here. Whether it was published may not be known. */
  isSent?: boolean;
}

/** Keeps the new board on the phone, until it is published, saved as a draft or thrown away. */
export function useCanvasStore() {
  const storage = useAsyncStorage();
  /** False before the copy was read, and while another board is on the canvas. */
  const isNewBoard = useRef(false);
  const waiting = useRef<{ copy: WorkingCopy; timer: ReturnType<typeof setTimeout> }>(undefined);
  /** One access after the other. */
  const access = useRef<Promise<unknown>>(Promise.resolve());

  const store = useMemo(() => {
    const then = <Result>(act: () => Promise<Result>) => {
      const result = access.current.then(act).catch((error) => {
        console.error("The canvas's working copy can't be reached:", error);
        return null;
      });
      access.current = result;
      return result;
    };
    function takeWaiting() {
      const { copy, timer } = waiting.current ?? {};
      clearTimeout(timer);
      waiting.current = undefined;
      return copy;
    }
    function writeNow() {
      const copy = takeWaiting();
      if (copy) void then(() => storage.setItem(STORE_KEY, JSON.stringify(copy)));
    }
    const read = () =>
      then(async (): Promise<WorkingCopy | null> => {
        const copy = JSON.parse((await storage.getItem(STORE_KEY)) ?? "null");
        return Array.isArray(copy?.products) ? copy : null;
      });
    return {
      writeNow,
      /** Many changes lead to one write. */
      write(copy: WorkingCopy) {
        if (!isNewBoard.current) return;
        takeWaiting();
        waiting.current = { copy, timer: setTimeout(writeNow, QUIET_PERIOD) };
      },
      /** From now on the new board is on the canvas. Gives what is left of it. */
      async restoreCanvas() {
        writeNow();
        isNewBoard.current = true;
        return read();
      },
      /** For boards that were published while the app was being closed: the next one begins with nothing. */
      async forgetPublished(isPublished: (key: string) => Promise<boolean>) {
        const copy = await read();
        if (!copy?.isSent || !copy.key || !(await isPublished(copy.key))) return;
        // Who has opened it meanwhile goes on with it.
        if (!isNewBoard.current) void then(() => storage.removeItem(STORE_KEY));
      },
      /** From now on another board is on the canvas. */
      markAsRestored() {
        writeNow();
        isNewBoard.current = false;
      },
      /** The new board is done with. */
      clearCanvasStore() {
        if (!isNewBoard.current) return;
        takeWaiting();
        void then(() => storage.removeItem(STORE_KEY));
      },
    };
  }, [storage]);

  useEffect(() => store.writeNow, [store]);
  useOnAppStateChange((state) => state !== "active" && store.writeNow());
  return store;
}
