import { Text } from "@/shared/components/text/Text";
import { useFormErrorView } from "./FormErrors";
import { FORM_FIELD_FOOTER_SPACING } from "./fieldLook";

/** What is wrong with the field above. Android reads a new message out. */
export const TextFieldErrorFooter = ({ id, message }: { id?: string; message: string }) => (
  <Text
    id={id}
    ref={useFormErrorView()}
    variant="caption"
    color="text-critical"
    marginTop={FORM_FIELD_FOOTER_SPACING}
    accessibilityLiveRegion="polite"
  >
    {message}
  </Text>
);
