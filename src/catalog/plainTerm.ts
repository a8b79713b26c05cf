/** A typed text as it counts: without blanks around it, and without the invisible sign that keyboards put behind an emoji. */
export const plainTerm = (text: string) => text.replaceAll('\uFE0F', '').trim();
