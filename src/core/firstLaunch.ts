import { keyValueStore } from "@/platform/keyValueStore";

const LAUNCHED_KEY = "first-launch";
const DATE_KEY = "first-launch-date";
const UNKNOWN_DATE = "2020-01-01T00:00:00.000Z";

let answer: Promise<boolean> | undefined;

/** Stays true for the whole first run. */
export function isFirstLaunch(): Promise<boolean> {
  answer ??= keyValueStore.getItem(LAUNCHED_KEY).then(
    (stored) => stored !== "false",
    () => false,
  );
  return answer;
}

/** ISO text. Never fails. */
export async function getFirstLaunchDate(): Promise<string> {
  try {
    const stored = await keyValueStore.getItem(DATE_KEY);
    if (stored) return stored;
    const now = new Date().toISOString();
    await keyValueStore.setItem(DATE_KEY, now);
    return now;
  } catch {
    return UNKNOWN_DATE;
  }
}

export async function registerFirstLaunch() {
  const [isFirst, firstLaunchDate] = await Promise.all([isFirstLaunch(), getFirstLaunchDate()]);
  if (isFirst) await keyValueStore.setItem(LAUNCHED_KEY, "false");
  return { isFirst, firstLaunchDate };
}

/** Unlike `isFirstLaunch`, false as soon as the first start has come through. */
export async function isFirstLaunchPending() {
  try {
    return (await keyValueStore.getItem(LAUNCHED_KEY)) !== "false";
  } catch {
    return false;
  }
}

/** Lets the next question read the store again. */
export async function resetFirstLaunch() {
  answer = undefined;
}
