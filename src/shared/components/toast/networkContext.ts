import { connection } from "@/platform/connection";

/** How the device reaches the network now. The caller draws again when that changes. */
export const useNetworkContext = () => connection.value;
