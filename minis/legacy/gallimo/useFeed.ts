/*
 * Loads a store's feed and reports it as loading, ready or failed. Each run of the effect fetches
 * the config once, then asks for the feed until the code is no longer 202, the retries run out or
 * something throws. A new account or attempt ends the running load and starts another.
 */
import { useEffect, useState } from "react";
import {
  type GallimoPost,
  gallimo_api_max_retries,
  gallimo_api_retry_ms,
  getGallimoConfig,
  getGallimoData,
} from "./api";

type Feed =
  | { state: "loading"; loadingCount?: string }
  | { state: "ready"; feedType: string; posts: GallimoPost[] }
  | { state: "failed" };

/** A store's posts. A feed that the partner is still collecting is asked for again and again. */
export function useFeed(account: string) {
  const [feed, setFeed] = useState<Feed>({ state: "loading" });
  const [attempt, setAttempt] = useState(1);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt begins anew.
  useEffect(() => {
    // Belongs to one run: an answer that comes after the cleanup finds it true and can't overwrite
    // the next run's state.
    let isOver = false;
    let timer: ReturnType<typeof setTimeout>;
    const pause = () =>
      new Promise((resolve) => {
        timer = setTimeout(resolve, gallimo_api_retry_ms);
      });

    const show = (next: Feed) => {
      if (!isOver) setFeed(next);
    };

    async function load() {
      const config = await getGallimoConfig(account);
      for (let retry = 0; !isOver && retry <= gallimo_api_max_retries; retry++) {
        const { meta, data: posts } = await getGallimoData(account, config);
        if (meta.code !== 202) {
          // Thrown so that an answer without posts ends as "failed", by way of the catch below.
          if (!Array.isArray(posts)) throw new Error(`No posts came, with code ${meta.code}`);
          return show({ state: "ready", feedType: config.feedType ?? "IMAGE", posts });
        }
        show({ state: "loading", loadingCount: meta.loading_count ?? "0%" });
        await pause();
      }
      show({ state: "failed" });
    }

    setFeed({ state: "loading" });
    void load().catch((error) => {
      console.warn("Error fetching data:", error);
      show({ state: "failed" });
    });
    return () => {
      isOver = true;
      // The pause then never resolves, so a load that waits in it goes no further.
      clearTimeout(timer);
    };
  }, [account, attempt]);

  return { feed, tryAgain: () => setAttempt(attempt + 1) };
}
