import type { CodegenConfig } from "@graphql-codegen/cli";

// What the app asks its server, and what minis do. Each has a schema of its own.
const app = {
  schema: ["server/schema/**/*.graphql", "!server/schema/newerThanTheApp.graphql"],
  documents: "src/**/*.graphql",
};
const minis = {
  schema: "server/minis/schema/*.graphql",
  documents: "{packages,minis}/**/*.graphql",
};

const possibleTypes = { plugins: ["./scripts/possibleTypes.cjs"] };

/** The types of operations, beside them. Those of the schema are in a package. */
const operations = (schemaTypes: string) => ({
  preset: "near-operation-file" as const,
  presetConfig: { extension: ".generated.ts", baseTypesPath: `~${schemaTypes}` },
  plugins: ["typescript-operations", "./scripts/documents.cjs"],
  config: {
    // Ready-made documents: parsing their text would cost a tenth of the start.
    documentMode: "documentNodeImportFragments",
    optimizeDocumentNode: true,
    // Types that spell out each kind of a union would be seven times as long.
    inlineFragmentTypes: "combine",
    // Without this every output file walks the whole schema again.
    importSchemaTypesFrom: `~${schemaTypes}`,
  },
});

const config: CodegenConfig = {
  ignoreNoDocuments: true,
  config: {
    enumsAsConst: true,
    namingConvention: "keep",
    useTypeImports: true,
    scalars: { CorvaneGID: "string", ID: "string", JSON: "unknown", URL: "string" },
  },
  generates: {
    "packages/schema/src/index.generated.ts": { schema: app.schema, plugins: ["typescript"] },
    "src/network/cache/possibleTypes.generated.ts": { ...app, ...possibleTypes },
    "src/": { ...app, ...operations("@app/schema") },

    "packages/minis/schema/src/index.generated.ts": { schema: minis.schema, plugins: ["typescript"] },
    "packages/minis/schema/src/possibleTypes.generated.ts": { ...minis, ...possibleTypes },
    "./": { ...minis, ...operations("@app/minis-schema") },
  },
};

export default config;
