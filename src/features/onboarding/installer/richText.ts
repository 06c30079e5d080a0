/** Pieces of a text, some of them to be stressed. */
export type RichText = readonly (string | { semiBold: string })[];
