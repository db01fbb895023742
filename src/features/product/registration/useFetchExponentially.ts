import { useActions, useMountedRef } from "@/core/state/hooks";

interface Options {
  /** True once there is nothing left to wait for. One that fails says no. */
  fetch: () => Promise<boolean>;
  /** How often it is asked again. */
  count?: number;
  /** Milliseconds before the second question. Each later wait is the square of the one before. */
  initialDelay?: number;
}

/** Gives what asks again until it hears a yes, or has asked enough. It never ends for who has left meanwhile. */
export function useFetchExponentially() {
  const isMounted = useMountedRef();
  const { send } = useActions(() => ({
    wait: (delay: number) =>
      new Promise<void>((resolve) => {
        setTimeout(() => isMounted.current && resolve(), delay);
      }),
    async fetchExponentially({ fetch, count = 3, initialDelay = 8 }: Options) {
      let delay = initialDelay;
      for (let retries = 0; !(await fetch().catch(() => false)) && retries < count; retries++) {
        await send.wait(delay);
        delay **= 2;
      }
    },
  }));
  return { fetchExponentially: send.fetchExponentially };
}
