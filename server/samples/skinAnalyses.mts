// What the model that looks at photos says of skin: one answer for each type.

type Recommendation = [keyIngredient: string, explanation: string, productType: string, searchParams: string];
type Step = [product: string, instruction: string];

function analysis(
  skinType: string,
  texts: { short: string; general: string; tips: string[] },
  concerns: [concern: string, simpleExplanation: string][],
  recommendations: Recommendation[],
  routine: { morning: Step[]; evening: Step[] },
) {
  const steps = (list: Step[]) => list.map(([product, instruction]) => ({ product, instruction }));
  return {
    skinType,
    shortDescription: texts.short,
    generalDescription: texts.general,
    skinConcerns: concerns.map(([concern, simpleExplanation]) => ({ concern, simpleExplanation })),
    productRecommendations: [
      {
        recommendations: recommendations.map(([keyIngredient, explanation, productType, searchParams]) => ({
          keyIngredient,
          explanation,
          productType,
          searchParams,
        })),
      },
    ],
    skinRoutine: { morning: steps(routine.morning), evening: steps(routine.evening) },
    skincareTips: texts.tips,
  };
}

const cleanse: Step = ["Gentle cleanser", "Massage it in for half a minute and rinse with lukewarm water."];
const moisturise: Step = ["Daily lotion", "Spread a thin layer while your skin is still a little damp."];
const protect: Step = ["Mineral sunscreen", "Two fingers of it, as the last step, also when it is cloudy."];
const soothe: Step = ["Oat cream", "Leave a rich layer on overnight."];
const routine = { morning: [cleanse, moisturise, protect], evening: [cleanse, soothe] };

const oat: Recommendation = ["Oat", "Calms skin that feels tight or itches.", "Cream", "after sun lotion"];
const zinc: Recommendation = ["Zinc oxide", "Keeps the sun off without a sting.", "Sunscreen", "sunscreen"];
const clay: Recommendation = ["Rose clay", "Takes up what shines, and no more.", "Soap", "rose clay soap"];
const glycerin: Recommendation = [
  "Glycerin",
  "Draws water into the skin and holds it there.",
  "Cleanser",
  "gentle cleanser",
];

export const skinAnalyses = [
  analysis(
    "Dry",
    {
      short: "Your skin is fine and a little thirsty.",
      general:
        "It loses water faster than it makes oil, most of all on the cheeks. Rich, plain care suits it best.",
      tips: ["Shower warm, not hot.", "Cream your hands each time you wash them."],
    },
    [
      ["Tightness", "After washing, the skin feels a size too small."],
      ["Flaking", "Small dry scales beside the nose."],
    ],
    [oat, glycerin, zinc],
    routine,
  ),
  // Long names, and many of them.
  analysis(
    "Oily",
    {
      short: "Your skin shines by noon, and stays smooth for it.",
      general:
        "Forehead, nose and chin make more oil than they need. Wash gently: skin that is scrubbed makes even more of it, and what you want is balance.",
      tips: ["Blot, don't powder.", "Change your pillowcase every week.", "Keep your phone clean."],
    },
    [
      ["Enlarged pores around the nose", "They look wider because they are full."],
      ["Excess shine in the T-zone", "Oil gathers where there are most glands."],
      ["Post-inflammatory hyperpigmentation", "Dark marks that old blemishes leave behind."],
      ["Blackheads", "Oil that has met the air."],
      ["Occasional hormonal breakouts", "They come and go along the chin."],
      ["Uneven texture on the forehead", "Tiny bumps that light from the side shows."],
      ["Dehydration beneath the surface", "Oily skin can lack water, too."],
      ["Sensitivity after exfoliating", "It reddens when it is scrubbed."],
      ["Slight sun damage", "First freckles on the cheekbones."],
    ],
    [clay, glycerin, zinc],
    { morning: [cleanse, protect], evening: [["Rose clay soap", "Twice a week, for a minute."], moisturise] },
  ),
  analysis(
    "Combination",
    {
      short: "Your skin wants two things at once.",
      general:
        "The middle of your face shines while the cheeks stay dry. Care for each part as it asks for it.",
      tips: ["Cream the cheeks first, and the nose with what is left."],
    },
    [["Shiny forehead", "It shows by the afternoon."]],
    [glycerin, clay, oat, zinc],
    routine,
  ),
  analysis(
    "Sensitive",
    {
      short: "Your skin tells you at once what it doesn't like.",
      general:
        "It reddens quickly and calms down slowly. The fewer things you put on it, the better it does.",
      tips: ["Try new things on your wrist first.", "Leave out perfume."],
    },
    [
      ["Redness", "Small vessels close to the surface."],
      ["Stinging", "Some products burn for a moment."],
    ],
    [oat, zinc],
    { morning: [moisturise, protect], evening: [soothe] },
  ),
  // Nothing to mend, and nothing to buy.
  analysis(
    "Normal",
    {
      short: "Your skin is in balance.",
      general: "It is neither dry nor oily, and its pores are fine. Go on as you do.",
      tips: ["Drink enough, sleep enough, and wear sunscreen."],
    },
    [],
    [],
    routine,
  ),
];
