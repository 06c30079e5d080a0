/** Adds an item to the developer menu of a development build; the same title replaces its former item. */
export type AddDevMenuItem = (title: string, onPress: () => void) => void;
