import { TOVO } from "@app/minis-platform/partners";

/** How minis are written. */
export const DOCUMENTATION = `${TOVO.web}/minis/docs`;
