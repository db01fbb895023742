import { createContext, useContext } from "react";
import { counter } from "./counter";

/** Whole numbers, but for what the page knows by name. It may count its own as it likes. */
export type CallbackId = number | string;

// biome-ignore lint/suspicious/noExplicitAny: each callback knows what the page hands to it.
type Callback = (argument: any) => void;

/** What the page can call of the mini. */
export function callbacks() {
  const nextId = counter();
  const byId = new Map<CallbackId, Callback>();
  return {
    register(callback: Callback): CallbackId {
      const id = nextId();
      byId.set(id, callback);
      return id;
    },
    registerById: (id: string, callback: Callback) => void byId.set(id, callback),
    call: (id: CallbackId, argument: unknown) => byId.get(id)?.(argument),
    deregister: (id: CallbackId) => void byId.delete(id),
  };
}

/** Milliseconds without typing before the page gets a text. */
const TYPING_PAUSE = 200;

export type Session = ReturnType<typeof createSession>;

/**
 * What a page and the mini can call of each other. Every page has its own, as each counts its callbacks anew: what is
 * answered after its end must not call some other one of the next.
 */
export function createSession(send: (id: CallbackId, argument: unknown) => void) {
  let typed: { id: CallbackId; argument: unknown; timer: ReturnType<typeof setTimeout> } | undefined;

  function sendTyped() {
    if (!typed) return;
    const { id, argument, timer } = typed;
    typed = undefined;
    clearTimeout(timer);
    send(id, argument);
  }
  return {
    callbacks: callbacks(),
    /** Ends of what the page hears of navigation, by its callbacks. */
    subscriptions: new Map<CallbackId, () => void>(),

    /** Calls one of the page's. */
    remoteCallback(id: CallbackId, argument?: unknown) {
      // A button must not overtake the last letters.
      sendTyped();
      send(id, argument);
    },
    /** The same for a text that may still grow. */
    remoteCallbackAfterTyping(id: CallbackId, argument: unknown) {
      if (typed?.id === id) clearTimeout(typed.timer);
      else sendTyped();
      typed = { id, argument, timer: setTimeout(sendTyped, TYPING_PAUSE) };
    },
    sendTyped,
  };
}

export const SessionContext = createContext<Session | null>(null);

export function useSession(): Session {
  const session = useContext(SessionContext);
  if (!session) throw new Error("No remote callback set");
  return session;
}
