export type * from "@app/minis-platform";
