import type { ModalProps as NativeProps } from 'react-native';

export interface ModalProps extends NativeProps {
  /** Its content is on the way out, and `visible` about to end. */
  isLeaving?: boolean;
}
