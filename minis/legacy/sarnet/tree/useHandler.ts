import { useEffect, useEffectEvent } from "react";
import { type CallbackId, useSession } from "./session";

/** Lets the page send requests, until it or the caller has had enough: it is told the ids to call for both. */
export function useHandler<Request>(bindingId: CallbackId, handler: (request: Request) => void) {
  const { callbacks, remoteCallback } = useSession();
  const handle = useEffectEvent(handler);
  useEffect(() => {
    const execute = callbacks.register((request: Request) => handle(request));
    const end = () => {
      callbacks.deregister(execute);
      callbacks.deregister(destroy);
    };
    const destroy = callbacks.register(end);
    remoteCallback(bindingId, { execute, destroy });
    return end;
  }, [bindingId, callbacks, remoteCallback]);
}
