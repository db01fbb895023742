import { computed, signal } from "@preact/signals-react";
import { log } from "@/observability/metrics";
import { keyValueStore } from "@/platform/keyValueStore";

export const ALL_COLLAPSIBLES_KEY = "allCollapsibles";
export const THREE_MONTHS_IN_MS = 90 * 24 * 60 * 60 * 1000;

/** When each section was last changed: negative for collapsed, positive for expanded. */
type ChangeTimes = { [id: string]: number };

const changeTimes = signal<ChangeTimes>({});
const isCollapsed = (times: ChangeTimes, id: string) => (times[id] ?? 0) < 0;

/** Remembers which sections the user has collapsed. Each section makes one for itself. */
export class CollapsibleManager {
  /** False until the user first toggles the section. */
  readonly initialized = signal(false);
  readonly collapsed = computed(() => isCollapsed(changeTimes.value, this.id));

  constructor(readonly id: string) {}

  toggle() {
    CollapsibleManager.setCollapsedValue(this.id, !CollapsibleManager.getCollapsedValue(this.id));
    this.initialized.value = true;
  }

  /** How the section looks before anything moves; `rotation` is the chevron's, in degrees. */
  getInitialStyle() {
    if (this.initialized.value) return {};
    return this.collapsed.value
      ? { maxHeight: 0, opacity: 0, rotation: 0 }
      : { maxHeight: undefined, opacity: 1, rotation: 180 };
  }

  /** At the start of the app. Sections that nobody touched for three months are expanded again. */
  static async init() {
    try {
      const stored: unknown = JSON.parse((await keyValueStore.getItem(ALL_COLLAPSIBLES_KEY)) ?? "{}");
      const oldest = Date.now() - THREE_MONTHS_IN_MS;
      const kept = Object.entries(Object(stored)).filter(
        (entry): entry is [string, number] => typeof entry[1] === "number" && Math.abs(entry[1]) >= oldest,
      );
      // What was toggled meanwhile is newer.
      changeTimes.value = { ...Object.fromEntries(kept), ...changeTimes.peek() };
    } catch (error) {
      log(error, { status: "Error Initializing Collapsibles" });
    }
  }

  static getCollapsedValue(id: string) {
    return isCollapsed(changeTimes.peek(), id);
  }

  static setCollapsedValue(id: string, collapsed: boolean) {
    changeTimes.value = { ...changeTimes.peek(), [id]: collapsed ? -Date.now() : Date.now() };
    keyValueStore
      .setItem(ALL_COLLAPSIBLES_KEY, JSON.stringify(changeTimes.peek()))
      .catch((error) => log(error, { status: "Error Setting Collapsible" }));
  }

  static getAllCollapsibleValuesLoaded() {
    return changeTimes.peek();
  }
}
