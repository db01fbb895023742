import { useContext, useEffect, useState } from "react";
import { counter } from "./counter";
import { ElementIdContext, RemoteElement, TreeContext } from "./RemoteTree";
import { type CallbackId, useSession } from "./session";

const nextId = counter();

interface Props {
  /** Of the page's callback that draws it. */
  callbackId: CallbackId;
  /** Another one asks the page anew: it must stay the same while its content does. */
  arg?: unknown;
}

/** What only the mini knows that it needs, such as a list's item: the page draws it when asked. */
export function Dynamic({ callbackId, arg }: Props) {
  const { remoteCallback } = useSession();
  const elementId = useContext(ElementIdContext);
  const [id] = useState(nextId);
  useEffect(
    () => () => remoteCallback(callbackId, { id, elementId, type: "remove" }),
    [remoteCallback, callbackId, id, elementId],
  );
  useEffect(
    () => remoteCallback(callbackId, { id, elementId, arg, type: "set" }),
    [remoteCallback, callbackId, id, elementId, arg],
  );
  const content = useContext(TreeContext).dynamic.get(id);
  return content && <RemoteElement key={content.id}>{content}</RemoteElement>;
}
