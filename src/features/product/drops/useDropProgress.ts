import { useEffect, useRef, useState } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { bugsnag } from "@/core/crash/bugsnag";
import { produceEventBusEvent, useEventBusConsumer } from "@/core/eventBus";
import { useActions, useMountedRef, useOnValueChange } from "@/core/state/hooks";
import { useAuthentication } from "@/network/session/authentication";
import { getTimeToRegistrationChange } from "./challenges";
import type { DropFlowStep } from "./dropFlow";
import type { ProductDropFragment } from "./productDrop.generated";
import { useProductDropFlow } from "./useProductDropFlow";

/** Absent when nothing is left to do. */
export type DropState = DropFlowStep | "notReady" | undefined;

interface Progress {
  flow?: readonly DropFlowStep[];
  state: DropState;
}

/** Milliseconds. */
const FIRST_RETRY = 2000;
const LAST_RETRY = 60_000;
/** Timers take no longer time. */
const LONGEST_TIMER = 2 ** 31 - 1;

/** Leads a buyer through the steps of a drop. The server alone says which are met. */
export function useDropProgress(productDrop: ProductDropFragment) {
  const { id } = productDrop;
  const { reportEvent } = useQuillet();
  const { isVerifiedUser } = useAuthentication();
  const { getChallengesFlow, queryDrop } = useProductDropFlow();
  const [{ flow, state }, setProgress] = useState<Progress>({ state: "notReady" });
  /** Of the latest question to the server: answers to earlier ones come too late. */
  const question = useRef<object>(undefined);
  const isMounted = useMountedRef();
  const retry = useRef<ReturnType<typeof setTimeout>>(undefined);

  const report = (interactionType: InteractionType, interactionValue?: string) =>
    reportEvent({ type: "interaction", interactionType, interactionValue });

  const { send } = useActions(() => ({
    async askForFlow(retryDelay: number) {
      const own = {};
      question.current = own;
      clearTimeout(retry.current);
      try {
        const steps = await getChallengesFlow(id);
        if (question.current !== own) return;
        setProgress({ flow: steps, state: steps?.[0] });
        report(InteractionType.ProductDropsSectionUpdateFlow, steps && JSON.stringify(steps));
      } catch (error) {
        if (question.current !== own) return;
        if (retryDelay === FIRST_RETRY) bugsnag.warn(error);
        // Many ask at the moment when a drop opens, and not all are answered.
        retry.current = setTimeout(send.askForFlow, retryDelay, Math.min(2 * retryDelay, LAST_RETRY));
      }
    },
    /** A sheet can close, and a registration end, when the page sells already. */
    resetFlow: () => void (isMounted.current && send.askForFlow(FIRST_RETRY)),

    passChallenge(step: DropFlowStep) {
      if (!flow) return;
      const next = flow.includes(step) ? flow[flow.indexOf(step) + 1] : undefined;
      report(InteractionType.ProductDropsSectionPassChallenge, next);
      setProgress({ flow, state: next });
      // The page asks whether the product is sold now.
      if (!next) produceEventBusEvent("product_drop_countdown_end");
    },

    refetchDrop: () => queryDrop(id),

    start() {
      report(InteractionType.ProductDropsSectionInitiate);
      send.resetFlow();
    },
  }));

  useEffect(() => {
    send.start();
    return () => {
      question.current = undefined;
      clearTimeout(retry.current);
    };
  }, [send]);
  useEventBusConsumer({
    eventIds: ["product_drop_access_granted", "product_drop_countdown_end"],
    observer: send.resetFlow,
  });
  useOnValueChange(isVerifiedUser.value, send.resetFlow);

  // The registration opens and closes while the buyer waits for it.
  useEffect(() => {
    const wait = getTimeToRegistrationChange(productDrop);
    if (wait === undefined || wait > LONGEST_TIMER) return;
    const timer = setTimeout(send.resetFlow, wait);
    return () => clearTimeout(timer);
  }, [productDrop, send]);

  return {
    state,
    resetFlow: send.resetFlow,
    passChallenge: send.passChallenge,
    refetchDrop: send.refetchDrop,
  };
}
