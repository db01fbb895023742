/*
 * Picks the component that edits an attribute from a table by the attribute's key, and renders it
 * with the callbacks of the sheet. Sizes, skin and hair share the chips, while gender and date of
 * birth have editors of their own.
 */
import { BuyerAttributeKey } from "@app/schema";
import type { ComponentType } from "react";
import type { AttributeEditorProps } from "./attributeEditor";
import { DateOfBirthSheetBody } from "./DateOfBirthSheetBody";
import { GenderSheetBody } from "./GenderSheetBody";
import { OptionsAsChipsSheetBody } from "./OptionsAsChipsSheetBody";

/**
 * The keys are optional, so the compiler doesn't complain about one that is left out; such an
 * attribute just has no editor.
 */
const editors: { [Key in BuyerAttributeKey]?: ComponentType<AttributeEditorProps> } = {
  [BuyerAttributeKey.GENDER]: GenderSheetBody,
  [BuyerAttributeKey.DATE_OF_BIRTH]: DateOfBirthSheetBody,
  [BuyerAttributeKey.PANTS_SIZE]: OptionsAsChipsSheetBody,
  [BuyerAttributeKey.SHIRT_SIZE]: OptionsAsChipsSheetBody,
  [BuyerAttributeKey.SHOE_SIZE]: OptionsAsChipsSheetBody,
  [BuyerAttributeKey.SKIN_TYPE]: OptionsAsChipsSheetBody,
  [BuyerAttributeKey.SKIN_TONE]: OptionsAsChipsSheetBody,
  [BuyerAttributeKey.SKIN_UNDERTONE]: OptionsAsChipsSheetBody,
  [BuyerAttributeKey.HAIR_COLOR]: OptionsAsChipsSheetBody,
  [BuyerAttributeKey.HAIR_TYPE]: OptionsAsChipsSheetBody,
};

/** The editor of one attribute; nothing for those that are only shown, or newer than the app. */
export function renderSheetForAttribute(
  attribute: AttributeEditorProps["attribute"],
  onValuesInSheetChanged: AttributeEditorProps["onValuesInSheetChanged"],
  saveErrorMessage: AttributeEditorProps["saveErrorMessage"],
) {
  const Editor = editors[attribute.key];
  // The React key tells editors in one sheet apart, and gives another attribute a fresh editor
  // instead of the state of the last.
  return (
    Editor && (
      <Editor
        key={`${attribute.key}-sheet`}
        attribute={attribute}
        onValuesInSheetChanged={onValuesInSheetChanged}
        saveErrorMessage={saveErrorMessage}
      />
    )
  );
}
