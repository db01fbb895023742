import { Box, SafeAreaView, Spinner, useMinisParams, useMinisQuery } from "@app/minis-legacy-sdk";
import { TryAgain } from "@app/minis-legacy-sdk/templates";
import { MarrowbyFeed } from "./MarrowbyFeed";
import { MarrowbySettingsDocument } from "./MarrowbyMini.generated";

/** The app on the commerce platform keeps a store's settings in its own namespace; the older ones stand in the other. */
const NAMESPACES = ["app--352999--marrowby", "marrowby"] as const;

/** A store's photos on Instagram, with its products marked on them. */
export function MarrowbyMini() {
  const { rezeGID, productGID, externalID } = useMinisParams().entryPointParams ?? {};
  const { reze, loading, error, refetch } = useSettings(rezeGID);
  return (
    <SafeAreaView style={{ flex: 1 }}>
      {rezeGID && reze?.extension?.value ? (
        <MarrowbyFeed
          entrypointExternalId={externalID}
          extension={reze.extension.value}
          rezeId={rezeGID}
          productId={productGID}
          headerOverride={reze.header_title_override?.value}
          productHeaderOverride={reze.product_header_title_override?.value}
          headerHandleOverride={reze.header_handle_override?.value}
        />
      ) : loading ? (
        <Box flex={1} justifyContent="center">
          <Spinner />
        </Box>
      ) : (
        <TryAgain text={error ? "The photos didn’t load." : "There are no photos yet."} onPress={refetch} />
      )}
    </SafeAreaView>
  );
}

function useSettings(rezeId = "") {
  const [namespace, olderNamespace] = NAMESPACES;
  const options = { notifyOnNetworkStatusChange: true };
  const own = useMinisQuery(MarrowbySettingsDocument, {
    ...options,
    variables: { rezeId, namespace },
    skip: !rezeId,
  });
  const isElsewhere = !!own.data && !own.data.reze?.extension?.value;
  const older = useMinisQuery(MarrowbySettingsDocument, {
    ...options,
    variables: { rezeId, namespace: olderNamespace },
    skip: !isElsewhere,
  });
  const { data, loading, error } = isElsewhere ? older : own;
  const refetch = () => {
    // A failure is told by the answer.
    if (rezeId) void (isElsewhere ? older : own).refetch().catch(() => undefined);
  };
  return { reze: data?.reze, loading, error, refetch };
}
