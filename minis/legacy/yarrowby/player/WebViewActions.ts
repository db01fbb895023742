import type { WebViewRef } from "@app/minis-legacy-sdk";

interface WebViewAction {
  action: string;
  payload: unknown;
}
export type SendActionObserver = (action: WebViewAction) => void;

/** What the mini can ask of the player's page. It never answers: what comes of it are later events. */
export class WebViewActions {
  constructor(
    readonly webView: Pick<WebViewRef, "run">,
    readonly onSendAction: SendActionObserver,
    private readonly origin: string,
  ) {}

  // Each is handed on and called alone.
  sendAction = (action: WebViewAction) => {
    this.onSendAction(action);
    // Addressed, so that no page of another site gets it that the view may have gone to.
    this.webView.run(`window.postMessage(${JSON.stringify(action)}, ${JSON.stringify(this.origin)});`);
  };
  getState = () => this.sendAction({ action: "getstate", payload: null });
  sendMessage = (message: string) => this.sendAction({ action: "chat:sendMessage", payload: { message } });
  setUsername = (username: string) => this.sendAction({ action: "chat:setUsername", payload: { username } });
  vote = (answerId: string) => this.sendAction({ action: "voting:vote", payload: { answerId } });
  checkoutCompleted = (orderId: string) =>
    this.sendAction({ action: "commerce:checkoutCompleted", payload: { orderId } });
  setIsPlaying = (isPlaying: boolean) =>
    this.sendAction({ action: "video:setIsPlaying", payload: { isPlaying } });
  setCurrentTime = (currentTime: number) =>
    this.sendAction({ action: "video:setCurrentTime", payload: { currentTime } });
}
