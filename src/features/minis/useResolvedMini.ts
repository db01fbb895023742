import { checkPlatformVersionCompatibility, type MiniManifest } from "@app/minis-platform";
import { devModeRateLimits } from "@app/minis-platform/vocabulary";
import { useEffect, useMemo, useState } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { CDN_ORIGIN } from "@/core/endpoints";
import { decodeDevParams } from "@/navigation/links/definitions/devParams";
import { useQuery } from "@/network/hooks/useQuery";
import type { MiniTarget, RemoteMiniParams } from "@/shop/minis/miniAppParams";
import type { MiniInfoFragment } from "@/shop/minis/miniInfo.generated";
import type { InMiniAppContextType, MiniNavigationError } from "@/shop/minis/useMiniAppContext";
import { isRemoteMini, loadLegacyMiniManifest, miniExists } from "./catalogue";
import { MiniInfoDocument } from "./miniInfo.generated";
import {
  ConsentStatus,
  scopeDataFromManifest,
  scopeDataListFromGraphQL,
  statusFromScopeData,
} from "./scopes";

export interface OpenedMini extends Pick<MiniTarget, "encodedDevParams" | "id"> {
  remoteMiniParams?: RemoteMiniParams;
}

/** What a mini is, once that is known. */
export interface ResolvedMini
  extends Pick<
    InMiniAppContextType,
    | "consent"
    | "encodedDevParams"
    | "grantedScopes"
    | "handle"
    | "isLoading"
    | "isRemote"
    | "manifest"
    | "mini"
    | "miniInfoSheetData"
    | "navigationError"
    | "rateLimitConfig"
    | "requiredScopes"
    | "uuid"
  > {
  /** Run by whoever writes it: nobody else is asked for anything. */
  isDevelopers: boolean;
}

const REMOTE_MINI_INFO_SHEET_DATA: MiniInfoFragment = {
  __typename: "Mini",
  id: "123",
  uuid: "123-abc-123",
  handle: "remote",
  name: "Development",
  preview: false,
  miniIcon: {
    __typename: "Image",
    url: `${CDN_ORIGIN}/tovo-assets/static_uploads/mini_apps/remote-mini-icon.png`,
    altText: null,
    sensitive: false,
    thumbhash: null,
    width: null,
    height: null,
  },
  description: "",
  partnerName: "",
  legalNotice: "",
  bundleUrl: null,
  bundleChecksum: null,
  permissions: null,
  trustedDomains: null,
  scopesV2: null,
  grantedScopesV2: null,
  platformVersion: null,
};

export function useResolvedMini({ id, encodedDevParams, remoteMiniParams }: OpenedMini): ResolvedMini {
  const developers = useMemo(
    () => resolveDevelopersMini({ id, encodedDevParams, remoteMiniParams }),
    [id, encodedDevParams, remoteMiniParams],
  );
  const published = usePublishedMini(id, developers !== undefined);
  return developers ?? published;
}

function resolveDevelopersMini({
  id,
  encodedDevParams,
  remoteMiniParams,
}: OpenedMini): ResolvedMini | undefined {
  const isRemote = isRemoteMini(id);
  if (!isRemote && !encodedDevParams) return;
  const common = {
    isDevelopers: true,
    isLoading: false,
    isRemote,
    mini: null,
    miniInfoSheetData: REMOTE_MINI_INFO_SHEET_DATA,
    consent: ConsentStatus.NotRequired,
  };
  if (isRemote) {
    const handle = remoteMiniParams?.handle ? `remote:${remoteMiniParams.handle}` : id;
    const manifest = { handle, features: featuresIn(remoteMiniParams?.features) };
    return { ...common, handle, manifest, requiredScopes: [], grantedScopes: [] };
  }
  const params = decodeDevParams(encodedDevParams ?? "");
  const manifest = {
    handle: id,
    features: featuresIn(params.features),
    trusted_domains: textsIn(params.trustedDomains),
    permissions: textsIn(params.permissions),
    scopes: textsIn(params.scopes),
  };
  const scopes = scopeDataFromManifest(manifest.scopes);
  return {
    ...common,
    handle: id,
    encodedDevParams,
    manifest,
    requiredScopes: scopes,
    grantedScopes: scopes,
    rateLimitConfig: devModeRateLimits,
  };
}

/** Developers write these by hand. */
const textsIn = (value: unknown) =>
  Array.isArray(value) ? value.filter((entry) => typeof entry === "string") : [];
const featuresIn = (value: unknown) => textsIn(value) as NonNullable<MiniManifest["features"]>;

function usePublishedMini(handle: string, skip: boolean): ResolvedMini {
  const { data, previousData, error, loading } = useQuery(MiniInfoDocument, {
    variables: { handle },
    skip,
    fetchPolicy: "cache-and-network",
    useDefaultErrorHandling: false,
    onError: (failure) =>
      bugsnag.error(failure, (report) =>
        report.addMetadata("MiniInfoQuery", { handle, errorMessage: failure.message }),
      ),
  });
  const mini = (data ?? previousData)?.mini ?? null;
  const builtIn = useBuiltInManifest(handle, skip);
  const isLoading = (loading && !mini) || builtIn.isLoading;

  return useMemo(() => {
    const known = { isDevelopers: false, isRemote: false, handle, mini, miniInfoSheetData: mini };
    if (isLoading) {
      const consent = ConsentStatus.Required;
      return {
        ...known,
        isLoading,
        manifest: { handle },
        requiredScopes: null,
        grantedScopes: null,
        consent,
      };
    }
    const requiredScopes = scopeDataListFromGraphQL(mini?.scopesV2);
    const grantedScopes = scopeDataListFromGraphQL(mini?.grantedScopesV2);
    return {
      ...known,
      isLoading,
      uuid: mini?.uuid ?? undefined,
      manifest: mini?.bundleUrl
        ? manifestOf(mini, handle)
        : (builtIn.manifest ?? { handle, features: [], trusted_domains: [], permissions: [], scopes: [] }),
      requiredScopes,
      grantedScopes,
      consent: statusFromScopeData(requiredScopes, grantedScopes),
      navigationError: navigationErrorOf(handle, mini, error),
    };
  }, [handle, mini, error, builtIn, isLoading]);
}

const manifestOf = (mini: MiniInfoFragment, handle: string): MiniManifest => ({
  handle,
  features: [],
  trusted_domains: mini.trustedDomains ?? [],
  permissions: mini.permissions ?? [],
  scopes: scopeDataListFromGraphQL(mini.scopesV2).map((scope) => scope.handle),
});

function navigationErrorOf(
  handle: string,
  mini: MiniInfoFragment | null,
  error: unknown,
): MiniNavigationError | undefined {
  if (!miniExists(handle) && !mini?.bundleUrl) {
    // Without an answer nobody knows whether there is such a mini.
    return error && !mini ? "consentError" : "miniNotFound";
  }
  if (!checkPlatformVersionCompatibility(mini?.platformVersion)) return "platformIncompatible";
}

interface BuiltIn {
  isLoading: boolean;
  manifest?: MiniManifest | null;
}

/** In the browser it is a file of its own. */
function useBuiltInManifest(handle: string, skip: boolean) {
  const [builtIn, setBuiltIn] = useState<BuiltIn>({ isLoading: !skip });
  useEffect(() => {
    if (skip) return;
    let isCurrent = true;
    const finish = (manifest?: MiniManifest | null) =>
      isCurrent && setBuiltIn({ isLoading: false, manifest });
    loadLegacyMiniManifest(handle).then(finish, (error) => {
      bugsnag.error(error);
      // The mini's own file won't come either, and its screen offers another try.
      finish();
    });
    return () => {
      isCurrent = false;
    };
  }, [handle, skip]);
  return builtIn;
}
