import type { FeedbackRoute, FeedbackSheetData } from "./sheetData";

interface Request {
  data: FeedbackSheetData;
  initialRoute: FeedbackRoute;
}

const showSheet = (_request: Request) => undefined;

/** Opens the sheet in which the user hides or reports content. */
// TODO(content feedback): opens nothing.
export const useFeedbackSheet = () => ({ showSheet });
