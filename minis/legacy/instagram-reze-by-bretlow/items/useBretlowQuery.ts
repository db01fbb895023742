/*
 * Asks the partner for a path and keeps the latest answer or error, and whether a request is under
 * way. A new path or a `refetch` starts another request, and `bodyOf` turns refusals into errors
 * before they reach the state.
 */
import { useEffect, useState } from "react";
import { useFetch } from "./useFetch";

interface Answer<Body> {
  data: Body | null;
  error: Error | null;
  loading: boolean;
}

const nothingYet = { data: null, error: null, loading: true };

/** What the partner has at a path. */
export function useBretlowQuery<Body>(path: string) {
  const fetchPath = useFetch();
  const [answer, setAnswer] = useState<Answer<Body>>(nothingYet);
  const [attempt, setAttempt] = useState(1);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt asks again.
  useEffect(() => {
    // Set by the cleanup, so that a slow answer for an earlier path can't overwrite a later one.
    let isOver = false;
    const show = (next: Pick<Answer<Body>, "data" | "error">) => {
      if (!isOver) setAnswer({ ...next, loading: false });
    };
    // The last answer or error stays while the next one loads; `useItems` needs that error to keep
    // its local posts.
    setAnswer((last) => ({ ...last, loading: true }));
    fetchPath(path)
      .then((response) => bodyOf<Body>(response))
      .then(
        (data) => show({ data, error: null }),
        (error) => show({ data: null, error }),
      );
    return () => {
      isOver = true;
    };
  }, [path, fetchPath, attempt]);

  return { ...answer, refetch: () => setAttempt(attempt + 1) };
}

/** Failures come with status 200 too. */
async function bodyOf<Body>(response: Response): Promise<Body> {
  // A body that isn't JSON rejects here, before the status is looked at, and also ends up in
  // `error`.
  const body = await response.json();
  if (!response.ok || body.status === "not_found" || body.status === "error") throw new Error(body.message);
  return body;
}
