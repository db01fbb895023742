import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";

interface Props {
  title: string;
  /** Also while the country's fields are on their way: nobody has seen them yet. */
  loading: boolean;
  onPress: () => void;
}

/** Ends an address's form. It can always be pressed: then the form says what is missing. */
export const SaveButton = ({ title, loading, onPress }: Props) => (
  <Box paddingTop="space-8">
    <Button testID="ADDRESS_FORM_SUBMIT" size="l" text={title} loading={loading} onPress={onPress} />
  </Box>
);
