import { Typography } from '@/ui/text/Typography';
import type { RichText } from '../richText';

/** Stands inside a `Typography`, whose size it takes. */
export const StressedText = ({ text }: { text: string | RichText }) =>
  [text].flat().map((piece, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a text never change places
    <Typography key={place} semiBold={typeof piece !== 'string'}>
      {typeof piece === 'string' ? piece : piece.semiBold}
    </Typography>
  ));
