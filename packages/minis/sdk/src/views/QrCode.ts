// It has a door of its own: few minis draw any.
export { QrCode } from "@/platform/QrCode";
