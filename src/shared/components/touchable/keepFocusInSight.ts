const scrollerOf = (view: Element): Element | null => {
  const parent = view.parentElement;
  if (!parent) return null;
  const scrolls = /auto|scroll/.test(getComputedStyle(parent).overflowY);
  return scrolls && parent.scrollHeight > parent.clientHeight ? parent : scrollerOf(parent);
};

/** Browsers scroll to what gets the focus, but not from under the bars that lie over the page's ends. */
function keepFocusInSight({ target }: FocusEvent) {
  const view = target as Element;
  if (!view.matches(":focus-visible")) return;
  // The browser scrolls after this event.
  requestAnimationFrame(() => {
    const scroller = scrollerOf(view);
    if (!scroller) return;
    const { left, width, top, bottom } = view.getBoundingClientRect();
    const isCovered = [top + 4, bottom - 4].some((y) => {
      const seen = document.elementFromPoint(left + width / 2, y);
      return seen && !scroller.contains(seen) && !seen.contains(scroller);
    });
    if (isCovered) view.scrollIntoView({ block: "center", inline: "nearest" });
  });
}

document.addEventListener("focusin", keepFocusInSight);
