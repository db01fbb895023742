import { type ComponentType, useMemo } from "react";
import { type CallbackId, useSession } from "../tree/session";

// biome-ignore lint/suspicious/noExplicitAny: each callback tells other things.
type Telling = (...told: any[]) => unknown;

/** What a callback tells the page, of what it tells the mini. */
export const nothing: Telling = () => undefined;
export const first: Telling = (told) => told;

/**
 * A piece whose callbacks reach the page, which gives the id of one of its own for each. What the page leaves out, the
 * piece doesn't get either, except for those that it can't do without.
 */
export function remote<Props extends object>(
  Component: ComponentType<Props>,
  callbacks: { readonly [Name in keyof Props]?: Telling },
  needed: Partial<Props> = {},
) {
  const names = Object.keys(callbacks) as (keyof Props & string)[];
  function Wrapper(props: Record<string, unknown>) {
    const { remoteCallback } = useSession();
    const ids = JSON.stringify(names.map((name) => props[name]));
    const handlers = useMemo(() => {
      const given = (JSON.parse(ids) as (CallbackId | null)[]).map((id, position) => {
        const name = names[position] as keyof Props & string;
        const tell = callbacks[name] ?? nothing;
        return [name, id === null ? needed[name] : (...told: unknown[]) => remoteCallback(id, tell(...told))];
      });
      return Object.fromEntries(given);
    }, [ids, remoteCallback]);
    return <Component {...(props as Props)} {...handlers} />;
  }
  Wrapper.displayName = `${Component.displayName ?? Component.name}Wrapper`;
  return Wrapper;
}
