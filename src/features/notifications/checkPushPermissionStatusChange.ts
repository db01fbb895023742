import type { useQuillet } from "@/analytics/useQuillet";

interface Options {
  reportEvent?: ReturnType<typeof useQuillet>["reportEvent"];
}

/** Reports when the user's choice about notifications is another than at the last start. */
// TODO(notifications)
export const checkPushPermissionStatusChange = async (_options: Options = {}) => undefined;
