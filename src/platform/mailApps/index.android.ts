import { startActivityAsync } from "expo-intent-launcher";
import type * as phones from "./index.ts";

/** Android lets the user choose by itself, and so there is one. */
export const findMailApps: typeof phones.findMailApps = async () => [
  {
    name: "",
    open: () =>
      startActivityAsync("android.intent.action.MAIN", { category: "android.intent.category.APP_EMAIL" }),
  },
];
