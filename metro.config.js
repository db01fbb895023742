const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);

// A module runs when something of it is first used, not all of them before the first picture.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// The app only reads and prints documents. The package's other parts, which check and run them, are a server's.
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, name === "graphql" ? "graphql/language" : name, platform);

module.exports = config;
