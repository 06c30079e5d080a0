/*
 * Shows the playback speed inside a ring and opens a modal with an upright slider to change it.
 * During a drag the speed lives only in `SpeedMenu`; releasing the thumb sends it to the store.
 * The button reads the store, so its number changes on release while the menu's number follows the
 * finger.
 */
import { useState } from 'react';
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Svg, { Path } from 'react-native-svg';
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { setCurrentSpeed } from '@/features/maps/tripHistory/state/locationHistory';
import { useTranslation } from '@/i18n';
import { CustomModal } from '@/ui/controls/CustomModal';
import { Slider } from '@/ui/controls/Slider';
import { OVER_MAP_SHADOW } from '@/ui/map/MapAction';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/**
 * Top of the slider and also the speed shown while the store holds none.
 */
const FASTEST = 10;
const RING_SIZE = 37.5;

const usePlaybackSpeed = () => useStateAtPath('locationHistory.playbackSpeed') ?? FASTEST;

/** An open ring: solid on the right, five dashes on the left. */
function SpeedRing() {
  const styles = useStyles();
  // Both halves have radius 116 around the centre of a 256 box; with half the stroke the ring
  // reaches 125 of 128, so nothing is cut off. A half is about 364 long. The dash offset of 38
  // skips the first dash, so the left half starts with a gap: six gaps of 29 and five dashes of 38
  // make 364.
  const look = { fill: 'none', stroke: useAppTheme().colors.primary, strokeWidth: 18 };
  return (
    <Svg width={RING_SIZE} height={RING_SIZE} viewBox="0 0 256 256" style={[styles.ring]}>
      <Path {...look} d="M128 12a116 116 0 0 1 0 232" />
      <Path {...look} d="M128 244a116 116 0 0 1 0-232" strokeDasharray={[38, 29]} strokeDashoffset={38} />
    </Svg>
  );
}

function SpeedMenu() {
  const { t } = useTranslation();
  const styles = useStyles();
  const dispatch = useDispatch();
  const { colors } = useAppTheme();
  const stored = usePlaybackSpeed();
  // The stored speed is only the starting value. Later changes in the store don't reach an open
  // menu.
  const [speed, setSpeed] = useState(stored);
  return (
    // On Android a modal lies outside the app's own gesture root.
    <GestureHandlerRootView style={styles.menu}>
      <Typography semiBold size={16} color="primary">{`${speed}x`}</Typography>
      <Slider
        isUpright
        accessibilityLabel={t('Playback speed')}
        value={speed}
        min={1}
        max={FASTEST}
        step={1}
        restColor={colors.disabled}
        style={styles.slider}
        onMove={setSpeed}
        onRelease={(chosen) => dispatch(setCurrentSpeed(chosen))}
      />
    </GestureHandlerRootView>
  );
}

/** Shows the pace of the replay and opens its slider, which stays open after a choice. */
export function SpeedControl({ style }: { style?: StyleProp<ViewStyle> }) {
  const styles = useStyles();
  const speed = usePlaybackSpeed();
  const [isOpen, setOpen] = useState(false);
  // Serves both a tap beside the menu and the back button; the menu itself gets no means to close.
  const closeMenu = () => setOpen(false);
  return (
    <>
      <TouchableOpacity
        role="button"
        testID="history-speed-button"
        style={style}
        onPress={() => setOpen(true)}
      >
        <SpeedRing />
        <Typography semiBold size={13} color="primary">{`${speed}x`}</Typography>
      </TouchableOpacity>
      <CustomModal
        isVisible={isOpen}
        animation="slideFromRight"
        backdropOpacity={0.01}
        style={styles.corner}
        onBackdropPress={closeMenu}
        onBackButtonPress={closeMenu}
      >
        <SpeedMenu />
      </CustomModal>
    </>
  );
}

/**
 * The absolute ring takes no room, so the number can stand in its middle; the centring comes from
 * the style that the caller passes. A radius of half the menu's width gives it round ends.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  ring: { position: 'absolute' },
  corner: { alignItems: 'flex-end', justifyContent: 'flex-end', paddingRight: 20, paddingBottom: 72 },
  menu: {
    width: 52,
    alignItems: 'center',
    paddingTop: 12,
    paddingBottom: 8,
    borderRadius: 26,
    backgroundColor: colors.white,
    boxShadow: OVER_MAP_SHADOW,
  },
  slider: { height: 200 },
}));
