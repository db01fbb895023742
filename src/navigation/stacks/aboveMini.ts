// A mini's own stack has two screens: the mini, and "MiniAppModals" with what the mini opens of the app.
import type { NavigationAction } from "@react-navigation/native";
import { isStackScreen } from "./registry";

/** The checkout has a place there too, so that the shopper comes back to the mini. */
export const opensAboveMini = (name: string) => name === "Checkout" || isStackScreen(name);

interface Opening {
  name?: string;
  params?: object;
  pop?: boolean;
}

/** From a mini screens are opened like from anywhere: this leads them to where they are. */
export function leadAboveMini<Action extends NavigationAction>(action: Action): Action {
  const { name, params, pop } = (action.payload ?? {}) as Opening;
  if (!name || !["NAVIGATE", "PUSH"].includes(action.type) || !opensAboveMini(name)) return action;
  const payload = { name: "MiniAppModals", params: { screen: name, params, pop } };
  return { ...action, type: "NAVIGATE", payload };
}
