import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import {
  type LayoutRectangle,
  Pressable,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  useWindowDimensions,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import { useBlurHandler } from '@/core/navigation/useBlurHandler';
import { Modal } from '@/platform/modal';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { PressShield, useShieldedAppearance } from './PressShield';
import { type Box, placeBubble } from './placeBubble';

interface PopoverProps {
  /** What opens the bubble when it is pressed. */
  anchor: ReactNode;
  /** Names the anchor to screen readers. */
  label: string;
  children: ReactNode | ((close: () => void) => ReactNode);
  /** Colour of the bubble. */
  color?: string;
  style?: StyleProp<ViewStyle>;
  /** Given, the owner opens and closes the bubble, and is asked to by `onOpenChange`. */
  isOpen?: boolean;
  onOpenChange?: (isOpen: boolean) => void;
}

/** A bubble that points at its anchor, above everything else; a tap beside it closes it. */
export function Popover({ anchor, label, children, color, style, ...owner }: PopoverProps) {
  const { colors } = useAppTheme();
  const backgroundColor = color ?? colors.muted_text;
  const window = useWindowDimensions();
  const anchorRef = useRef<ViewInstance>(null);
  const [anchorBox, setAnchorBox] = useState<Box>();
  const [bubble, setBubble] = useState<LayoutRectangle>();
  const place = anchorBox && bubble && placeBubble(anchorBox, bubble, window);

  const [isOpenByItself, setOpenByItself] = useState(false);
  const isOpen = owner.isOpen ?? isOpenByItself;
  const setOpen = owner.onOpenChange ?? setOpenByItself;
  const close = () => setOpen(false);
  useShieldedAppearance(isOpen);
  useBlurHandler(close, isOpen);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the anchor moves when the phone is turned
  useLayoutEffect(() => {
    if (!isOpen) return;
    anchorRef.current?.measureInWindow((x, y, width, height) => setAnchorBox({ x, y, width, height }));
    return () => setAnchorBox(undefined);
  }, [isOpen, window.width]);

  return (
    <>
      <TouchableOpacity
        ref={anchorRef}
        accessibilityRole="button"
        accessibilityLabel={label}
        hitSlop={12}
        onPress={() => setOpen(true)}
      >
        {anchor}
      </TouchableOpacity>
      {/* Only while open: every row of a long list may have one. */}
      {isOpen && anchorBox && (
        <Modal transparent statusBarTranslucent onRequestClose={close}>
          <Pressable style={StyleSheet.absoluteFill} onPress={close} focusable={false} aria-hidden />
          {place && <View style={[styles.pointer, place.pointer, { backgroundColor }]} />}
          {/* Pressable, or its taps would reach a card that holds the anchor. */}
          <Pressable
            accessible={false}
            focusable={false}
            onLayout={({ nativeEvent }) => setBubble(nativeEvent.layout)}
            // Drawn unseen first: where it goes depends on its size.
            style={[styles.bubble, { backgroundColor, opacity: place ? 1 : 0 }, place?.corner, style]}
          >
            {typeof children === 'function' ? children(close) : children}
          </Pressable>
          <PressShield />
        </Modal>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    maxWidth: 300,
    padding: 6,
    borderRadius: 8,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.18)',
  },
  pointer: { position: 'absolute', width: 12, height: 12, margin: -6, transform: [{ rotate: '45deg' }] },
});
