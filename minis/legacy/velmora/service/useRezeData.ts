import { MINIS_SANDBOX_REZE_GID, useMinisParams, useMinisQuery } from "@app/minis-legacy-sdk";
import { useEffect } from "react";
import { useStore } from "../store/StoreProvider";
import { VelmoraProductDocument } from "./product.generated";

/** Of the sandbox's store. */
const SAMPLE_PRODUCT_GID = "gid://corvane/Product/103107";

/** Loads the product that is offered. Gives how to ask again while there is no answer. */
export function useRezeData() {
  const { entryPointParams } = useMinisParams();
  const { setReze, setProduct, setState } = useStore();
  const { loading, data, error, refetch } = useMinisQuery(VelmoraProductDocument, {
    variables: {
      rezeId: entryPointParams?.rezeGID ?? MINIS_SANDBOX_REZE_GID,
      productId: entryPointParams?.productGID ?? SAMPLE_PRODUCT_GID,
    },
    // Prices and stock as they are now. From the cache, each change elsewhere would also begin the choice anew.
    fetchPolicy: "no-cache",
    // Whoever asks again sees that it is under way.
    notifyOnNetworkStatusChange: true,
  });

  useEffect(() => {
    if (loading || error) return;
    const reze = data?.reze;
    if (!reze?.product) return setState({ error: true });
    setReze(reze);
    setProduct({ rezeProduct: reze.product });
  }, [loading, data, error, setReze, setProduct, setState]);

  return error && !loading ? () => void refetch().catch(() => undefined) : undefined;
}
