/**
 * Makes a random widget id: an underscore and nine characters from 0-9 and a-z.
 */
const randomCharacter = () => Math.floor(Math.random() * 36).toString(36);

export const generateWidgetId = () => `_${Array.from({ length: 9 }, randomCharacter).join('')}`;
