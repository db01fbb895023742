import type { CodegenConfig } from "@graphql-codegen/cli";

const schemaTypes = "packages/schema/src/index.generated.ts";

const config: CodegenConfig = {
  schema: ["server/**/*.graphql", "!server/schema/newerThanTheApp.graphql"],
  documents: ["{src,packages,minis}/**/*.graphql"],
  ignoreNoDocuments: true,
  config: {
    enumsAsConst: true,
    namingConvention: "keep",
    useTypeImports: true,
    scalars: { CorvaneGID: "string", ID: "string", JSON: "unknown", URL: "string" },
  },
  generates: {
    [schemaTypes]: { plugins: ["typescript"] },
    "src/network/cache/possibleTypes.generated.ts": { plugins: ["./scripts/possibleTypes.cjs"] },
    "./": {
      preset: "near-operation-file",
      presetConfig: { extension: ".generated.ts", baseTypesPath: "~@app/schema" },
      plugins: ["typescript-operations", "./scripts/documents.cjs"],
      config: {
        // Ready-made documents: parsing their text would cost a tenth of the start.
        documentMode: "documentNodeImportFragments",
        optimizeDocumentNode: true,
        // Types that spell out each kind of a union would be seven times as long.
        inlineFragmentTypes: "combine",
        // Without this every output file walks the whole schema again.
        importSchemaTypesFrom: "~@app/schema",
      },
    },
  },
};

export default config;
