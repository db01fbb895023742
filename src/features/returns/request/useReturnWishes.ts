import type { ReturnReason } from "@app/schema";
import { useState } from "react";
import type { ReturnableItemFragment } from "./requestReturn.generated";

/** Of something that the user wants to return. */
export interface ReturnWish {
  quantity: number;
  reason?: ReturnReason;
  notes?: string;
}

/** By the line that the store knows it by. */
export type ReturnWishes = ReadonlyMap<string, ReturnWish>;

/** What the user has ticked, as far as it can still go back. */
export function useReturnWishes(items: readonly ReturnableItemFragment[]) {
  const [ticked, setTicked] = useState<ReturnWishes>(new Map());
  const wishes: ReturnWishes = new Map(
    items.flatMap(({ quantity, lineItem }) => {
      const id = lineItem?.sourceLineItemId;
      const wish = id && ticked.get(id);
      return wish ? [[id, { ...wish, quantity: Math.min(wish.quantity, quantity) }]] : [];
    }),
  );
  /** Without a change the item stays with the buyer. */
  const changeWish = (id: string, change: Partial<ReturnWish> | undefined) =>
    setTicked((all) => {
      const next = new Map(all);
      if (change) next.set(id, { quantity: 1, ...all.get(id), ...change });
      else next.delete(id);
      return next;
    });
  return { wishes, changeWish };
}
