import { useEffect, useState } from "react";
import { useQuery } from "@/network/hooks/useQuery";
import type { PollingOptions } from "@/shop/minis/extensions/blocks";
import { MINIS_SUBMISSIONS_VERSION } from "@/shop/minis/extensions/useMinisExtensions";
import type { MiniExtensionContext } from "@/shop/minis/miniAppParams";
import { useRemoteMiniAppParamsCache } from "@/shop/minis/remoteMini";
import { MinisDevelopedExtensionsDocument } from "./developedExtensions.generated";
import { getEntityId } from "./getEntityId";

interface Options extends PollingOptions {
  extensionContext: MiniExtensionContext;
}

/** What the server finds for the block that a developer works on, by the query that the build itself serves. */
export function useExtensionDevelopmentQueryData({
  extensionContext,
  pollInterval = 0,
  pollTimeout,
}: Options) {
  const build = useRemoteMiniAppParamsCache();
  const target = build?.extensionTargets?.find((each) => each === extensionContext.extensionTarget);
  const entityId = getEntityId(extensionContext);
  const prefix = build?.extensionInputQueryUrlPrefix;
  const inputQuery = useInputQuery(prefix && target && entityId ? `${prefix}/${target}` : undefined);
  const isAsked = Boolean(target && entityId && inputQuery);
  const [interval, setInterval] = useState(pollInterval);

  const { data, error, refetch } = useQuery(MinisDevelopedExtensionsDocument, {
    variables: {
      minisExtensionsEntityId: entityId ?? "",
      minisSubmissionsVersion: MINIS_SUBMISSIONS_VERSION,
      minisExtensionsTargets: target ? [target] : [],
      developmentParams: [{ miniHandle: build?.handle ?? "", target: target ?? "", query: inputQuery ?? "" }],
    },
    fetchPolicy: "network-only",
    skip: !isAsked,
    pollInterval: interval,
    useDefaultErrorHandling: false,
  });
  useEffect(() => {
    if (!isAsked || pollTimeout === undefined) return;
    const timer = setTimeout(() => setInterval(0), pollTimeout);
    return () => clearTimeout(timer);
  }, [isAsked, pollTimeout]);

  const { inputs, debugDetails } = data?.minisExtensionsV2 ?? {};
  const input = inputs?.find((each) => each.mini?.handle === build?.handle && each.target === target);
  return {
    data: input?.data,
    error: error?.message ?? input?.errors?.[0]?.message,
    loading: !build || inputQuery === undefined || (isAsked && !data && !error),
    debugDetails: debugDetails?.find((each) => each.miniHandle === build?.handle && each.target === target),
    refetch,
  };
}

/** The text at the address: empty without one or when it can't be had, undefined while it loads. */
function useInputQuery(url: string | undefined) {
  const [read, setRead] = useState<{ url: string; text: string }>();
  useEffect(() => {
    if (!url) return;
    let isCurrent = true;
    const show = (text: string) => isCurrent && setRead({ url, text });
    fetch(url)
      .then((response) => (response.ok ? response.text() : ""))
      .then(show, () => show(""));
    return () => {
      isCurrent = false;
    };
  }, [url]);
  if (!url) return "";
  return read?.url === url ? read.text : undefined;
}
