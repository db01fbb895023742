// The service that keeps the e-mail lists of brands.
import type { Routes } from "../routes.mts";
import { runState } from "../state.mts";

/**
 * All is optional because it describes what a caller sends, which nothing has checked yet.
 */
type Subscription = {
  data?: {
    attributes?: { profiles?: { data?: { attributes?: { email?: string } }[] } };
    relationships?: { list?: { data?: { id?: string } } };
  };
};

/** The addresses on each list, once each. */
const lists = runState("emailLists", () => new Map<string, string[]>());

const routes: Routes = {
  "POST /klaviyo/api/profile-subscription-bulk-create-jobs": async ({ request }) => {
    const { data } = (await request.json()) as Subscription;
    const id = data?.relationships?.list?.data?.id;
    // Profiles without an address drop out here, so they alone don't spoil a subscription.
    const addresses = (data?.attributes?.profiles?.data ?? []).flatMap(
      ({ attributes }) => attributes?.email ?? [],
    );
    // One address without "@" refuses them all, and the list stays as it was.
    if (!id || !addresses.length || !addresses.every((address) => address.includes("@"))) {
      return Response.json({ errors: [{ detail: "This is no subscription." }] }, { status: 400 });
    }
    // The set keeps first places: [a] joined by [b, a] becomes [a, b].
    lists().set(id, [...new Set([...(lists().get(id) ?? []), ...addresses])]);
    return new Response(null, { status: 202 });
  },
};
export default routes;
