// Lumverra's gifts: a link names one, and the user gets a code for it that the till reads.
import { randomUUID } from "node:crypto";
import { userOfToken } from "../minis/userTokens.mts";
import { type Call, type Routes, refuse } from "../routes.mts";
import { storeByCorvaneId, variantById } from "../samples/catalogue.mts";
import type { User } from "../sessions.mts";
import { userState } from "../state.mts";

type Gift = { reze_id: string; product_id: string; variant_id: string; compliment?: string };

const held = userState("lumverraGifts", (_: User) => ({
  code: randomUUID(),
  gift: undefined as Gift | undefined,
}));

const withUser = (answer: (user: User, call: Call) => Response | Promise<Response>) => (call: Call) => {
  const user = userOfToken(call.request.headers.get("x-mini-token"));
  return user ? answer(user, call) : refuse(401, "Please sign in again");
};

const codeOf = (user: User) => {
  const { code, gift } = held(user);
  return gift ? Response.json({ customer: code, ...gift }) : refuse(404, "There is no gift for you yet");
};

const routes: Routes = {
  "GET /minis/lumverra": withUser(codeOf),

  "PUT /minis/lumverra": withUser(async (user, { request }) => {
    const gift: Gift = await request.json();
    const { product, variant } = variantById(gift.variant_id) ?? {};
    const isKnown = product?.id === gift.product_id && product.store === storeByCorvaneId(gift.reze_id);
    if (!isKnown || !variant) return refuse(404, "We don’t know this gift");
    // As long as there are some.
    if (!variant.availableForSale) return refuse(410, "This gift has expired");
    held(user).gift = gift;
    return codeOf(user);
  }),
};
export default routes;
