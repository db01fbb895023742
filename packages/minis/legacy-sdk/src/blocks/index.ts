export * from "./collections";
export * from "./ExtensionProviders";
