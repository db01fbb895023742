// What can be known of a person, and what people are like in the samples.

type PossibleValue = { value: string; displayValue: string; position: number; colorHex: string | null };
type AttributeDefinition = {
  key: string;
  possibleValues: PossibleValue[];
  allowsMultipleValues: boolean;
  position: number;
};

const rows: [key: string, values: string[], allowsMultipleValues?: boolean][] = [
  ["GENDER", ["FEMALE Female", "MALE Male", "NEUTRAL Neutral"]],
  ["DATE_OF_BIRTH", []],
  ["AGE_GROUP", ["BABY Baby", "CHILD Child", "ADULT Adult"]],
  ["YEAR_OF_BIRTH", []],
  ["SHIRT_SIZE", ["XXS", "XS", "S", "M", "L", "XL", "XXL", "3XL"], true],
  ["PANTS_SIZE", ["24", "26", "28", "29", "30", "31", "32", "33", "34", "36", "38", "40"], true],
  ["SHOE_SIZE", Array.from({ length: 27 }, (_, place) => String(4 + place / 2)), true],
  [
    "HAIR_COLOR",
    [
      "BLACK Black #1c1a19",
      "BROWN Brown #5b3a22",
      "BLOND Blond #dcb877",
      "RED Red #a2472a",
      "GREY Gray #9b9b9b",
      "WHITE White #f2efe9",
      // Not a colour that a swatch can show.
      "COLORFUL Colorful",
    ],
    true,
  ],
  ["HAIR_TYPE", ["STRAIGHT Straight", "WAVY Wavy", "CURLY Curly", "COILY Coily"]],
  [
    "SKIN_TYPE",
    ["NORMAL Normal", "DRY Dry", "OILY Oily", "COMBINATION Combination", "SENSITIVE Sensitive"],
    true,
  ],
  [
    "SKIN_TONE",
    [
      "FAIR Fair #f6dfcf",
      "LIGHT Light #ecc6a6",
      "MEDIUM Medium #d2a07a",
      "TAN Tan #b07a50",
      "DEEP Deep #7c4e31",
      "RICH Rich #4a2c1d",
    ],
  ],
  ["SKIN_UNDERTONE", ["COOL Cool", "NEUTRAL Neutral", "WARM Warm"]],
];

export const attributeDefinitions = rows.map(
  ([key, values, allowsMultipleValues = false], position): AttributeDefinition => ({
    key,
    allowsMultipleValues,
    position,
    possibleValues: values.map((text, place) => {
      const [value = "", displayValue = value, colorHex = null] = text.split(" ");
      return { value, displayValue, colorHex, position: place };
    }),
  }),
);

export const memories = [
  "Vegetarian",
  "Is redoing the hallway of an old flat with high ceilings and looks for warm wood, brass hooks and lamps that " +
    "don’t glare. Prefers small makers who say where their material comes from, doesn’t mind waiting for what is " +
    "made to order, and would rather have one good piece than three that only nearly fit the place.",
  "Runs twice a week, mostly in the rain",
];

export const childsAttributes = {
  GENDER: ["FEMALE"],
  DATE_OF_BIRTH: ["2018-03-09"],
  SHIRT_SIZE: ["XS", "S"],
  PANTS_SIZE: ["24"],
  SHOE_SIZE: ["12.5"],
  HAIR_COLOR: ["BROWN", "RED"],
  HAIR_TYPE: ["CURLY"],
  SKIN_TYPE: ["SENSITIVE"],
  SKIN_TONE: ["MEDIUM"],
  SKIN_UNDERTONE: ["WARM"],
};
