export * from "./WebView";
