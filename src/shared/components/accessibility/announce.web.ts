let region: HTMLElement | undefined;

function liveRegion() {
  if (region) return region;
  region = document.createElement("div");
  region.setAttribute("aria-live", "polite");
  region.style.cssText = "position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)";
  document.body.append(region);
  return region;
}

export function announce(text: string) {
  const element = liveRegion();
  // The same text twice would change nothing, and stay unsaid.
  element.textContent = element.textContent === text ? `${text}\u00a0` : text;
}
