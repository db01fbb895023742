import { WEB_SITES } from "@/core/endpoints";

/** The page that draws the conversations. */
export const AGENT_URL = `${WEB_SITES.app}/frame/thread`;

/** Where pages of the app's web site may lead within the agent's view. */
export const TOVO_APP_ALLOWED_PATHS = ["/frame/thread", "/accounts/session/transfer"] as const;

/** How many conversations are asked for first. */
export const FIRST_PAGE_SIZE = 6;
