/** Outlines what a photo shows, and answers questions about it. */
export const MODEL = "fal-ai/sa2va/8b/image";

/** Whatever the photo is: the model tells by the content. */
export const dataUrlOf = (data: string) => `data:image/jpeg;base64,${data}`;

export const IMAGE_SEGMENTATION_PROMPT = `Look at the photo and find the one product that it is about: what somebody would want to buy who took it. Segment that product, and nothing else, in your first mask.

Then write six searches that find this product, or ones like it, in a shop. Each has two to five English words and no quotes. Go from the exact to the general:
query1: kind, colour and material
query2: kind and colour
query3: kind and material or pattern
query4: kind and style
query5: another word for the kind
query6: the kind alone

Answer with this object in exactly this form and order, on one line:
{"queries": {"query1": "...", "query2": "...", "query3": "...", "query4": "...", "query5": "...", "query6": "..."}}
Leave the texts empty if there is no product on the photo.`;
