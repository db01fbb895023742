import { BaseCard } from "./BaseCard";

/** What the merchant has to say. */
export const AnnouncementCard = ({ message, onPress }: { message: string; onPress?: () => void }) => (
  <BaseCard title={message} onPress={onPress} />
);
