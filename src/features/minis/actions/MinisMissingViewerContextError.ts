/** For what only a mini's own screen can do, and a block in a page can't. */
export class MinisMissingViewerContextError extends Error {
  override name = "MinisMissingViewerContextError";

  constructor(action: string) {
    super(`Tovo Action "${action}" called outside of the Minis Viewer`);
  }
}
