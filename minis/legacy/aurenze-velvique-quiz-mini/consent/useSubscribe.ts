import { useMinisProxyFetch, useTovoActions } from "@app/minis-legacy-sdk";
import { PARTNERS } from "@app/minis-platform/partners";
import { setMarketingAcceptedAction, useAppDispatch, useAppState } from "../AppStateProvider";
import { STORE, storeGid } from "../brand";

const TARGET = `${PARTNERS.klaviyo}/api/profile-subscription-bulk-create-jobs`;
const LIST_ID = "VqGl0s";

const subscriptionOf = (email: string) => ({
  data: {
    type: "profile-subscription-bulk-create-job",
    attributes: {
      profiles: {
        data: [
          {
            type: "profile",
            attributes: { email, subscriptions: { email: { marketing: { consent: "SUBSCRIBED" } } } },
          },
        ],
      },
      custom_source: "Velvique Tovo Mini Quiz",
    },
    relationships: { list: { data: { type: "list", id: LIST_ID } } },
  },
});

/** Also while the user has gone back and asks again. */
let isRunning = false;

/** Puts the user's address on the brand's e-mail list, if the app knows one. Nobody has to wait for it. */
export function useSubscribe() {
  const { getAccountInformation } = useTovoActions();
  const { minisProxyFetch } = useMinisProxyFetch();
  const { marketingAccepted } = useAppState();
  const dispatch = useAppDispatch();

  return async function subscribe() {
    if (isRunning || marketingAccepted) return;
    isRunning = true;
    try {
      const { data } = await getAccountInformation({ rezeId: storeGid(STORE.id), type: "email" });
      const email = data?.value;
      if (!email || typeof email !== "string") return;
      const { ok, status } = await minisProxyFetch(TARGET, {
        method: "POST",
        headers: { "Content-Type": "application/json" },
        body: JSON.stringify(subscriptionOf(email)),
      });
      if (!ok) throw new Error(`The e-mail list answered with ${status}`);
      dispatch(setMarketingAcceptedAction(true));
    } catch (error) {
      // They are asked again when they next answer the last question.
      console.error("Subscribing failed:", error);
    } finally {
      isRunning = false;
    }
  };
}
