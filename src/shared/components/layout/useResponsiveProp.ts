export { useResponsiveProp } from "@/shared/components/theme/theme";
