import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";

interface Props {
  title: string;
  loading: boolean;
  onPress: () => void;
}

/** Ends an address's form. It can always be pressed: then the form says what is missing. */
export const SaveButton = ({ title, loading, onPress }: Props) => (
  <Box paddingTop="space-8">
    <Button testID="ADDRESS_FORM_SUBMIT" size="l" text={title} loading={loading} onPress={onPress} />
  </Box>
);
