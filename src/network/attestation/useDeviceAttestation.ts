/** Exactly one of the two. */
export type TokenAnswer = { token: string; error?: undefined } | { token?: undefined; error: string };

// TODO(device attestation)
const getToken = async (): Promise<TokenAnswer> => ({ error: "AppCheck is not available" });

export const useDeviceAttestation = () => ({ getToken });
