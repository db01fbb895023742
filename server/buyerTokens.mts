// The codes on the status pages of the stores' sites: an order belongs to whoever gives its code to the app.
import { createHash } from "node:crypto";
import { type Order, ordersOf, placeOrder } from "./orders.mts";
import { type SampleStore, stores } from "./samples/catalogue.mts";
import type { User } from "./sessions.mts";

type Kind = "short" | "long" | "withSession" | "withoutPicture" | "refused";

/** The others have short ones. */
const kinds: Kind[] = ["short", "long", "withSession", "withoutPicture", "refused"];
const kindOf = (store: SampleStore): Kind => kinds[stores.indexOf(store)] ?? "short";

const digestOf = (algorithm: "sha256" | "sha512", text: string) =>
  createHash(algorithm).update(text).digest("hex");

/** The same in every run. */
export function buyerTokenOf(store: SampleStore) {
  const long = `A-${digestOf("sha512", store.handle)}`;
  switch (kindOf(store)) {
    case "long":
      return long;
    case "withSession":
      return `${long},${digestOf("sha256", store.handle).slice(0, 32)}`;
    default:
      return `AS-${digestOf("sha256", store.handle).slice(0, 24)}`;
  }
}

/** Gives the order behind the code to the user, once. Nothing for a code that isn't valid. */
export function takeOrder(user: User, token: string): Order | undefined {
  const store = stores.find((each) => buyerTokenOf(each) === token);
  if (!store || kindOf(store) === "refused") return undefined;
  const known = ordersOf(user).find(({ checkoutId }) => checkoutId === token);
  if (known) return known;
  const variantId = store.products[0]?.variants[0]?.id ?? "";
  const lines = [{ variantId, quantity: 1 }];
  const order = placeOrder(user, { storeId: store.id, checkoutId: token, cartId: null, lines });
  order.checkoutEmail = "maya.lindqvist@gmail.example";
  if (!user.accounts.length) {
    user.accounts.push({ __typename: "OSPAccount", id: `${user.id}0`, primary: true, email: null });
  }
  if (kindOf(store) === "withoutPicture") for (const line of order.lines) line.hasNoPicture = true;
  return order;
}
