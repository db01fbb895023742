/** A campaign's own text, with the amount and the line breaks that it asks for. */
export const translateWithAmount = <Text extends string | null | undefined>(text: Text, amount: string) =>
  text?.replaceAll("%{amount}", () => amount).replaceAll("\\n", "\n") as Text;
