interface Props {
  sectionId: string;
  sectionYPos: number;
}

/** TODO(orders): what the user may want to buy again, on a shelf. */
export const BuyAgainSection = (_: Props) => null;
