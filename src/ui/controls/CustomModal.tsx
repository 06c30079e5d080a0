import { NavigationContext, useIsFocused } from '@react-navigation/native';
import { memo, type ReactNode, use, useEffect, useEffectEvent, useState } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useBlurHandler } from '@/core/navigation/useBlurHandler';
import { Modal } from '@/platform/modal';
import { hasSameContent } from '@/ui/text/hasSameContent';
import { PressShield, useShieldedAppearance } from './PressShield';
import { SnackbarHost } from './SnackbarHost';
import { useTransition } from './useTransition';

const DURATIONS = {
  none: 1,
  quickFade: 50,
  fade: 150,
  fadeUp: 300,
  slide: 300,
  slideFromRight: 300,
  zoom: 300,
};
/** How long each takes to leave the screen: all but one as long as to come. */
const EXIT_DURATIONS = { ...DURATIONS, fadeUp: 100 };
const FADE_UP_DISTANCE = 100;

interface CustomModalProps {
  isVisible: boolean;
  children?: ReactNode;
  onBackdropPress?: () => void;
  onBackButtonPress?: () => void;
  /** It has left the screen, and another dialog may open. */
  onHidden?: () => void;
  /** "slide" is for sheets: they come up from the bottom edge and stay there. */
  animation?: keyof typeof DURATIONS;
  backdropOpacity?: number;
  /** The area around the content: centred, with a margin, unless it is a sheet. */
  style?: StyleProp<ViewStyle>;
}

/** A layer above the whole app. It shows while `isVisible`; closing it is up to whoever opened it. */
export const CustomModal = memo(function CustomModal(props: CustomModalProps) {
  // Screens and cards hold many that nobody opens; those cost no layer and no animation.
  const [wasOpened, setOpened] = useState(props.isVisible);
  if (props.isVisible && !wasOpened) setOpened(true);
  const SomeLayer = use(NavigationContext) ? ScreenLayer : Layer;
  return wasOpened ? <SomeLayer {...props} /> : null;
}, hasSameContent);

/**
 * A screen's dialog makes way for whatever opens above the screen, as a tapped push does. That closes it like a tap
 * beside it; one that such a tap doesn't close is back with its screen.
 */
function ScreenLayer({ isVisible, ...props }: CustomModalProps) {
  useBlurHandler(() => props.onBackdropPress?.(), isVisible);
  return <Layer {...props} isVisible={useIsFocused() && isVisible} />;
}

function Layer({
  isVisible,
  children,
  onBackdropPress,
  onBackButtonPress,
  onHidden,
  animation = 'none',
  backdropOpacity = 0.5,
  style,
}: CustomModalProps) {
  const { width, height } = useWindowDimensions();
  useShieldedAppearance(isVisible);
  const { progress, isPresent } = useTransition(
    isVisible,
    (isVisible ? DURATIONS : EXIT_DURATIONS)[animation],
  );
  const tellHidden = useEffectEvent(() => onHidden?.());
  useEffect(() => {
    if (!isPresent) tellHidden();
  }, [isPresent]);

  const from = (distance: number) => progress.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] });
  const entrance = {
    none: { opacity: progress },
    quickFade: { opacity: progress },
    fade: { opacity: progress },
    fadeUp: { opacity: progress, transform: [{ translateY: isVisible ? from(FADE_UP_DISTANCE) : 0 }] },
    slide: { transform: [{ translateY: from(height) }] },
    slideFromRight: { transform: [{ translateX: from(width) }] },
    // Grows from below, and shrinks away upwards.
    zoom: {
      opacity: progress,
      transform: [{ translateY: from((isVisible ? height : -height) / 2) }, { scale: progress }],
    },
  }[animation];

  return (
    <Modal
      visible={isPresent}
      isLeaving={!isVisible}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onBackButtonPress}
    >
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          styles.backdrop,
          { opacity: Animated.multiply(progress, backdropOpacity) },
        ]}
      >
        <Pressable style={styles.fill} onPress={onBackdropPress} focusable={false} aria-hidden />
      </Animated.View>
      <KeyboardAvoidingView behavior="padding" style={styles.fill} pointerEvents="box-none">
        <Animated.View
          pointerEvents="box-none"
          style={[
            styles.fill,
            animation === 'slide' ? styles.sheet : [styles.centred, { margin: width * 0.05 }],
            entrance,
            style,
          ]}
        >
          {children}
        </Animated.View>
      </KeyboardAvoidingView>
      {/* While it leaves, its buttons can still be seen: a second tap would do once more what the first one did. */}
      {isVisible ? <PressShield /> : <View collapsable={false} style={StyleSheet.absoluteFill} />}
      <SnackbarHost />
    </Modal>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  backdrop: { backgroundColor: 'black' },
  sheet: { justifyContent: 'flex-end' },
  centred: { justifyContent: 'center' },
});
