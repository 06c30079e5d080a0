/*
 * The profile forms' shared save button, with a fixed label and everything else passed through.
 */
import { ActionButton } from '@/ui/controls/ActionButton';

interface Props {
  loading: boolean;
  disabled: boolean;
  onPress: () => void;
}

/** Saves the form above it. */
export const UpdateButton = (props: Props) => (
  <ActionButton {...props} label="update" translatable capitalize />
);
