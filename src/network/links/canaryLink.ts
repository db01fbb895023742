import { isPublicFacingApp } from "@/core/build";
import { headersLink } from "./headersLink";

/** The builds of staff try the server's next release. */
export const canaryLink = headersLink(() => ({ "X-Canary": isPublicFacingApp() ? undefined : "true" }));
