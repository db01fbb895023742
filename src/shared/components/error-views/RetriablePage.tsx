import { useState } from "react";
import { LivePage, type LivePageProps } from "@/platform/webPage/LivePage";
import { QueryErrorView } from "./QueryErrorView";

/** A live page. While it can't be loaded, an error view stands for it and offers another try. */
export function RetriablePage(props: Omit<LivePageProps, "onError">) {
  const [hasFailed, setFailed] = useState(false);
  return hasFailed ? (
    <QueryErrorView refetch={() => setFailed(false)} />
  ) : (
    <LivePage {...props} onError={() => setFailed(true)} />
  );
}
