/*
 * Turns the address that the mini was opened with into a customer's answer, kept as JSON text. One
 * effect does the work: it gets a token, stops at an error screen for guests, then writes or reads
 * the customer. Failures in it end in one catch, which shows a toast and fills failure.
 */
import {
  parseUrl,
  UserState,
  useErrorScreen,
  useErrorToast,
  useGenerateUserToken,
  useMinisParams,
} from "@app/minis-sdk";
import { useEffect, useState } from "react";
import { getCustomer, isErrorResponse, upsertCustomer } from "./customer";
import { buildPayloadFromParams } from "./gift";

/** The text that the till reads. */
export function useGiftCode() {
  const { initialUrl } = useMinisParams();
  const { generateToken } = useGenerateUserToken();
  const { showErrorToast } = useErrorToast();
  const { showErrorScreen } = useErrorScreen();
  const [isLoading, setLoading] = useState(true);
  const [code, setCode] = useState<string>();
  const [failure, setFailure] = useState<string>();
  // Its value isn't read for the request: counting it up makes the effect run again.
  const [attempt, setAttempt] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the app's ways to show a failure stay the same.
  useEffect(() => {
    // Belongs to this run alone. The cleanup turns it off, so a slow answer from an earlier run
    // can't overwrite the state of a later one.
    let isCurrent = true;
    async function fetchToken() {
      try {
        return await generateToken();
      } catch (error) {
        console.error("The user's token didn't come:", error);
        throw new Error("Unable to authenticate");
      }
    }
    async function fetchCode() {
      const { token, userState } = await fetchToken();
      if (!isCurrent) return;
      if (userState === UserState.GUEST) {
        void showErrorScreen({
          title: "Not signed in",
          message: "Please go back to your Account screen and sign in to continue",
        });
        setLoading(false);
        return;
      }
      // Without an address, loading ends with code and failure both undefined.
      if (initialUrl) {
        const payload = buildPayloadFromParams(parseUrl(initialUrl));
        // An address that yields a payload writes the customer; one without only reads.
        const answer = await (payload ? upsertCustomer(token, payload) : getCustomer(token));
        if (isErrorResponse(answer)) throw new Error(answer.error);
        if (isCurrent) setCode(JSON.stringify(answer));
      }
      if (isCurrent) setLoading(false);
    }
    setLoading(true);
    setCode(undefined);
    setFailure(undefined);
    fetchCode().catch(({ message }: Error) => {
      if (!isCurrent) return;
      void showErrorToast({ message });
      setFailure(message);
      setLoading(false);
    });
    return () => {
      isCurrent = false;
    };
  }, [initialUrl, generateToken, attempt]);

  return { isLoading, code, failure, tryAgain: () => setAttempt(attempt + 1) };
}
