import { useApolloClient } from "@apollo/client/react";
import { useRef } from "react";
import { useActions } from "@/core/state/hooks";
import { productImageWidth } from "@/features/product/data/productImageWidth";
import { useAuthentication } from "@/network/session/authentication";
import { useNotificationsPermission } from "@/shop/notifications/useNotificationsPermission";
import { type DropFlowStep, dropFlowOf } from "./dropFlow";
import { ProductDropQueryDocument } from "./productDrop.generated";

/** Asks the server how a drop stands. The product's page follows each answer. */
export function useProductDropFlow() {
  const client = useApolloClient();
  const { isVerifiedUser } = useAuthentication();
  const { refresh } = useNotificationsPermission();
  const latestQuestion = useRef<object>(undefined);
  const { send } = useActions(() => ({
    async queryDrop(id: string) {
      const own = {};
      latestQuestion.current = own;
      const question = {
        query: ProductDropQueryDocument,
        variables: { id, imageWidth: productImageWidth() },
      };
      const { data } = await client.query({
        ...question,
        fetchPolicy: "no-cache",
        // The answer to an earlier question can be from before the drop opened.
        context: { queryDeduplication: false },
      });
      if (data && latestQuestion.current === own) client.writeQuery({ ...question, data });
      return data?.productDrop ?? undefined;
    },

    /** Absent for a drop that the server doesn't know. */
    async getChallengesFlow(id: string): Promise<DropFlowStep[] | undefined> {
      const drop = await send.queryDrop(id);
      if (!drop) return undefined;
      const notificationsPermission = await refresh();
      return dropFlowOf(drop, { isVerifiedUser: isVerifiedUser.peek(), notificationsPermission });
    },
  }));
  return { getChallengesFlow: send.getChallengesFlow, queryDrop: send.queryDrop };
}
