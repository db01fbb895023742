/** For the view that a swipe moves aside: the page scrolls, too, where the finger lies on it. */
export const scrollsWithPage = { dataSet: { scrollsWithPage: true } };

// The gesture's component asks the browser for it, and takes that back as it applies its other settings.
const views = document.createElement("style");
views.textContent = "[data-scrolls-with-page] { touch-action: pan-y !important }";
document.head.append(views);
