import { Box, type BoxProps } from "@/shared/components/box/Box";

/** The frame around a logo. */
export const IntegrationLogoDecorator = (props: BoxProps) => (
  <Box
    borderWidth={0.5}
    borderColor="border-image"
    borderRadius="radius-12"
    overflow="hidden"
    alignItems="center"
    justifyContent="center"
    {...props}
  />
);
