import { answerToScroll, NO_RUN } from "./scrolling";

/** Scrolls through the positions and says what the bar did on the way. */
function scroll(positions: number[], progress: number) {
  let run = NO_RUN;
  const turns: string[] = [];
  let scale = 1;
  for (const [index, position] of positions.slice(1).entries()) {
    const answer = answerToScroll(run, positions[index] ?? 0, position, progress);
    run = answer.run;
    scale = answer.scale ?? scale;
    if (answer.turn) turns.push(answer.turn);
  }
  return { turns, scale: Math.round(scale * 1000) / 1000 };
}

test.each([
  ["60 points and 50 more collapse it", [10, 70, 120], 100, ["collapse"], 0.97],
  ["a turn upwards starts anew", [10, 100, 90, 150], 100, [], 0.97],
  ["100 points up expand it", [300, 250, 200], 0, ["expand"], 1],
  ["it has collapsed already", [10, 70, 120, 180], 0, [], 1],
  ["a jump is no finger's", [10, 70, 600], 100, [], 1],
  ["so is the way to the top", [60, 70, 0], 100, [], 1],
])("%s", (_case, positions, progress, turns, scale) => {
  expect(scroll(positions, progress)).toEqual({ turns, scale });
});
