import get from "es-toolkit/compat/get";
import { bugsnag, Warning } from "@/core/crash/bugsnag";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import type { UserError } from "./userErrors";

interface Options<Result extends object> {
  /** Edits the result that the screen's query has in the cache. */
  updateQuery: (edit: (previous: Result) => Result) => unknown;
  refetch: () => unknown;
  /** Where the list of nodes stands in the result, such as "productLists.nodes". */
  connectionPath: string;
  mutation: (id: string) => Promise<{ userErrors?: readonly UserError[] | null } | null | undefined>;
}

/** Takes a node off a paginated list at once, and then deletes it. A refused one comes back with a toast. */
export function useDeleteNode<Result extends object>({
  updateQuery,
  refetch,
  connectionPath,
  mutation,
}: Options<Result>): (id: string) => Promise<void> {
  return useActions(() => ({
    async remove(id: string) {
      updateQuery((previous) => withoutNode(previous, connectionPath.split("."), id));
      const payload = await mutation(id);
      if (payload && !payload.userErrors?.length) return;
      const errors = JSON.stringify(payload?.userErrors);
      bugsnag.warn(new Warning(`Unhandled ${connectionPath} userErrors: ${errors}`));
      produceEventBusEvent("global_error", { text: t("Toasts.Error.Generic") });
      await refetch();
    },
  })).send.remove;
}

function withoutNode<Value>(value: Value, [name, ...path]: string[], id: string): Value {
  if (name !== undefined) {
    const inner = get(value, name);
    return inner ? { ...value, [name]: withoutNode(inner, path, id) } : value;
  }
  return Array.isArray(value) ? (value.filter((node) => node?.id !== id) as Value) : value;
}
