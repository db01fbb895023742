const config = require("../jest.config");
const preset = require("jest-expo/jest-preset");

const scripts = "\\.[jt]sx?$";
const [compiler, options] = preset.transform[scripts];

module.exports = {
  ...config,
  rootDir: "..",
  testMatch: ["<rootDir>/bench/*/*.ts"],
  testTimeout: 120_000,
  // Compiled as for phones. For tests, each `async` and `...` becomes code that takes several times as long.
  transform: {
    [scripts]: [compiler, { ...options, caller: { ...options.caller, engine: "hermes" } }],
  },
};
