// A generator for codegen.ts: which object types each interface and union of the schema has. The GraphQL cache
// needs it to match fragments on them.
const { isAbstractType } = require("graphql");

module.exports = {
  plugin(schema) {
    const possibleTypes = {};
    for (const type of Object.values(schema.getTypeMap())) {
      if (!isAbstractType(type) || type.name.startsWith("__")) continue;
      possibleTypes[type.name] = schema.getPossibleTypes(type).map(({ name }) => name);
    }
    return `export const possibleTypes: Record<string, string[]> = ${JSON.stringify(possibleTypes, null, 2)};\n`;
  },
};
