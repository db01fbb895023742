import { useState } from "react";
import { ScrollView } from "react-native";
import { AccordionItem, type AccordionSection } from "./AccordionItem";

interface AccordionProps {
  items: readonly AccordionSection[];
  /** Whether sections stay open when another one is opened. Default true. */
  alwaysOpen?: boolean;
  onItemTitlePress?: (index: number, title: string) => void;
}

/** Sections under titles that open and close them. */
export function Accordion({ items, alwaysOpen = true, onItemTitlePress }: AccordionProps) {
  const [openTitles, setOpenTitles] = useState<readonly string[]>(() =>
    items.filter(({ isInitiallyOpen }) => isInitiallyOpen).map(({ title }) => title),
  );
  const press = (index: number, title: string) => {
    onItemTitlePress?.(index, title);
    setOpenTitles((open) =>
      open.includes(title) ? open.filter((other) => other !== title) : [...(alwaysOpen ? open : []), title],
    );
  };
  return (
    <ScrollView>
      {items.map(({ title, body }, index) => (
        <AccordionItem
          // Merchants ask the same question twice.
          key={`${index} ${title}`}
          title={title}
          body={body}
          isOpen={openTitles.includes(title)}
          isLastItem={index === items.length - 1}
          onPress={() => press(index, title)}
        />
      ))}
    </ScrollView>
  );
}
