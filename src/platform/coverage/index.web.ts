import { useEffect, useId, useLayoutEffect, useRef } from "react";
import type { HostInstance } from "react-native";
import { useConst } from "@/core/state/hooks";

const elementOf = (view: HostInstance | null) => view as unknown as HTMLElement | null;

/** What a modal covers takes no focus, so that the tab key stays inside the modal. */
export function useInert(isInert: boolean) {
  const ref = useRef<HostInstance>(null);
  useLayoutEffect(() => {
    elementOf(ref.current)?.toggleAttribute("inert", isInert);
  }, [isInert]);
  return ref;
}

/** Brings whoever has opened something by a key to what it holds. It may still be on its way into the page. */
export const focusFirstButton = (view: HostInstance | null | undefined) =>
  elementOf(view ?? null)
    ?.querySelector<HTMLElement>("[role=button]")
    ?.focus({ preventScroll: true });

/** For what covers a page that is still in sight: another press of the same key isn't for the button below. */
export function leaveFocusOutside(view: HostInstance | null) {
  const focused = document.activeElement as HTMLElement | null;
  if (!elementOf(view)?.contains(focused)) focused?.blur();
}

/** Brings whoever uses a keyboard back to where they were when the page lies open again. */
export function useFocusAgain(isShown: boolean) {
  const lastFocused = useRef<HTMLElement>(null);
  useEffect(() => {
    if (!isShown) return;
    const hasLostFocus = document.activeElement === document.body;
    if (hasLostFocus && lastFocused.current?.isConnected) lastFocused.current.focus({ preventScroll: true });
    const remember = ({ target }: FocusEvent) => {
      const view = target as HTMLElement;
      // A field would open its keyboard, and what is in a modal goes with it.
      if (!view.closest("input, textarea, [role=dialog]"))
        lastFocused.current = view.matches(":focus-visible") ? view : null;
    };
    document.addEventListener("focusin", remember);
    return () => document.removeEventListener("focusin", remember);
  }, [isShown]);
}

/** What had the focus before the first of the open modals; a modal opened by another outlives its opener. */
let openerOnPage: HTMLElement | null = null;

function focusedNow() {
  const focused = document.activeElement as HTMLElement | null;
  if (!document.querySelector("[role=dialog]")) openerOnPage = focused;
  // A modal that is closing has lost the focus already.
  return focused === document.body ? openerOnPage : focused;
}

/** Screen readers call a sheet or alert by its heading, which can change or come late. */
function nameByHeading(view: HTMLElement, id: string) {
  const name = () => {
    const heading = view.querySelector("h1, h2, h3, h4, h5, h6, [role=heading]");
    if (!heading) return view.removeAttribute("aria-labelledby");
    heading.id ||= id;
    view.setAttribute("aria-labelledby", heading.id);
  };
  name();
  const observer = new MutationObserver(name);
  observer.observe(view, { childList: true, subtree: true });
  return () => observer.disconnect();
}

/** Names what has just opened, moves the focus into it, and back when it has gone. */
export function useFocusInside() {
  const ref = useRef<HostInstance>(null);
  const headingId = useId();
  useEffect(() => {
    const view = elementOf(ref.current);
    return view ? nameByHeading(view, headingId) : undefined;
  }, [headingId]);
  // Read while rendering: afterwards the covered page has lost its focus.
  const opener = useConst(focusedNow);
  useEffect(() => {
    const view = elementOf(ref.current);
    if (!view?.contains(document.activeElement)) view?.focus({ preventScroll: true });
    return () => {
      if (document.activeElement?.closest("[role=dialog]")) return;
      (opener?.isConnected ? opener : openerOnPage)?.focus({ preventScroll: true });
    };
  }, [opener]);
  return ref;
}
