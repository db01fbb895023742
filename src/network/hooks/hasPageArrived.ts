import { reportQueryError } from "./showQueryError";

/** Whether the next page of a list has come. The list shows where it is missing; `onError` is for more than that. */
export async function hasPageArrived(
  page: Promise<unknown>,
  onError: (error: unknown) => void = reportQueryError,
) {
  try {
    await page;
    return true;
  } catch (error) {
    onError(error);
    return false;
  }
}
