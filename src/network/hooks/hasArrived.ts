import { showQueryError } from "./showQueryError";

/** Whether the next page of a list has come, for the list to know. If not, `onError` is told why. */
export async function hasArrived(page: Promise<unknown>, onError: (error: unknown) => void = showQueryError) {
  try {
    await page;
    return true;
  } catch (error) {
    onError(error);
    return false;
  }
}
