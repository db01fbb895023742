import { useEffect, useState } from "react";
import { useActions } from "@/core/state/hooks";
import { minisFetch } from "./trustedHosts";

interface Options<Answer> {
  /** Errors come as JSON, too. */
  isAnswer: (answer: unknown) => answer is Answer;
  request?: RequestInit;
}

interface Outcome<Answer> {
  url: string;
  /** None: it failed. */
  answer?: Answer;
  /** There is nothing at the address any more. */
  isGone?: boolean;
}

class GoneError extends Error {}

/** Milliseconds until all of the answer has to be there. */
const LIMIT = 60_000;

/** What a partner's service says at that address: asked once while the view stands, and again by `tryAgain`. */
export function usePartnerAnswer<Answer>(url: string | undefined, options: Options<Answer>) {
  const [outcome, setOutcome] = useState<Outcome<Answer>>();
  const [attempt, setAttempt] = useState(0);
  const { send } = useActions(() => ({
    async ask(address: string, signal: AbortSignal): Promise<Answer> {
      const response = await minisFetch(address, { ...options.request, signal });
      if (response.status === 404 || response.status === 410) throw new GoneError(`Nothing is at ${address}`);
      if (!response.ok) throw new Error(`${address} answered with ${response.status}`);
      const answer: unknown = await response.json();
      if (!options.isAnswer(answer)) throw new Error(`${address} answered with something else`);
      return answer;
    },
  }));

  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt asks again.
  useEffect(() => {
    if (!url) return;
    let isOver = false;
    const end = (answer?: Answer, isGone = false) => {
      if (!isOver) setOutcome({ url, answer, isGone });
      isOver = true;
    };
    // Browsers keep the next request to the address waiting for one that nobody has ended.
    const request = new AbortController();
    const timer = setTimeout(() => {
      end();
      request.abort();
    }, LIMIT);
    send
      .ask(url, request.signal)
      .then(
        (answer) => end(answer),
        (error) => {
          if (!isOver) console.error("A partner didn't answer:", error);
          end(undefined, error instanceof GoneError);
        },
      )
      .finally(() => clearTimeout(timer));
    return () => {
      isOver = true;
      clearTimeout(timer);
      request.abort();
    };
  }, [url, attempt, send]);

  const current = outcome?.url === url ? outcome : undefined;
  return {
    answer: current?.answer,
    hasFailed: !url || (!!current && current.answer === undefined),
    isGone: !!current?.isGone,
    tryAgain() {
      setOutcome(undefined);
      setAttempt(attempt + 1);
    },
  };
}
