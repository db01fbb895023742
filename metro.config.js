const { join } = require("node:path");
const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);

// A module runs when something of it is first used, not all of them before the first picture.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// The app only walks through and prints documents. The package's other parts, which parse, check and run them, are a
// server's.
const graphql = join(__dirname, "src/network/client/graphqlLanguage.ts");
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, name === "graphql" ? graphql : name, platform);

module.exports = config;
