export * from "./ExtensionProviders";
