// A generator for codegen.ts: which object types the interfaces and unions have for which there are fragments. The
// GraphQL cache needs it to match them.
const { isAbstractType, visit } = require("graphql");

module.exports = {
  plugin(schema, files) {
    const possibleTypes = {};
    const NamedType = ({ name }) => {
      const type = schema.getType(name.value);
      if (!isAbstractType(type)) return;
      possibleTypes[type.name] = schema.getPossibleTypes(type).map((possible) => possible.name);
    };
    for (const { document } of files) visit(document, { NamedType });
    return `export const possibleTypes: Record<string, string[]> = ${JSON.stringify(possibleTypes, null, 2)};\n`;
  },
};
