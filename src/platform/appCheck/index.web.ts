import type { appCheck as phones } from "./index.ts";

/** No browser can be vouched for. The local server takes any token. */
export const appCheck: typeof phones = {
  initialize: () => undefined,
  getToken: async () => "browser",
};
