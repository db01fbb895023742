import { observability, state } from "./observability";

interface ShownScreen {
  name: string;
  interactive: boolean;
}

/** The measured screens that are mounted, in the order in which the user came to them. */
let screens: ShownScreen[] = [];
let engagement: { screen: ShownScreen; since: number } | undefined;

function update() {
  const shown = screens.at(-1);
  const { screen, interactive } = state.attributes.peek();
  if (shown && (shown.name !== screen || shown.interactive !== interactive)) {
    state.attributes.value = {
      ...state.attributes.peek(),
      screen: shown.name,
      interactive: shown.interactive,
    };
  }
  if (engagement?.screen === shown && shown?.interactive) return;
  pauseEngagement();
  resumeEngagement();
}

export function showScreen(screen: ShownScreen) {
  screens = [...screens.filter((other) => other !== screen), screen];
  update();
}

export function removeScreen(screen: ShownScreen) {
  screens = screens.filter((other) => other !== screen);
  update();
}

export function setScreenInteractive(screen: ShownScreen, interactive: boolean) {
  screen.interactive = interactive;
  update();
}

/** The user left the screen, or the app: reports how long the screen was in use. */
export function pauseEngagement() {
  if (!engagement) return;
  const { screen, since } = engagement;
  engagement = undefined;
  observability.report("ScreenEngagementTime", performance.now() - since, { screen: screen.name });
}

/** Counts from now on: the user came to the screen, or back to the app. */
export function resumeEngagement() {
  const screen = screens.at(-1);
  if (screen?.interactive) engagement = { screen, since: performance.now() };
}
