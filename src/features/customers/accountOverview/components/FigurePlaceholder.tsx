import { Placeholder } from '@/ui/placeholders/Placeholder';
import { PlaceholderLine } from '@/ui/placeholders/PlaceholderLine';

/** Stands where a figure is awaited: the "0" of an empty answer would be a statement about the account. */
export function FigurePlaceholder() {
  return (
    <Placeholder>
      <PlaceholderLine width={40} height={16} />
    </Placeholder>
  );
}
