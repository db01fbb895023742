/** By their paths, as pages ask for them: such as `styles/quiz.css`. */
export type MiniFiles = Readonly<Record<string, Uint8Array<ArrayBuffer>>>;

export interface ServedMini {
  /** Each has an address of its own, always the same one: in it a browser keeps what the mini stores. */
  name: string;
  /** The Content-Security-Policy under which all its pages run. */
  policy: string;
  /** Their Permissions-Policy. In a browser the app's own frame says what they may use. */
  devices: string;
  /** The mini's files, or the server that a developer runs it on. */
  content: { files: MiniFiles } | { devServerUrl: string };
}

export interface MiniServer {
  /** Ends with a slash. */
  url: string;
  stop: () => void;
}
