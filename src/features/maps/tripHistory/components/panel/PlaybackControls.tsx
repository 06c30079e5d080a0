/*
 * Draws the row of buttons that restart, play or pause the replay and set its speed. Whether it
 * plays is kept in the store: a press dispatches the change, and the new value comes back to swap
 * the icon.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { resetCurrentTimeValue, toggleAnimation } from '@/features/maps/tripHistory/state/locationHistory';
import { useTranslation } from '@/i18n';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useLowerHistorySheet } from '../sheet/HistorySheetHelper';
import { SpeedControl } from './SpeedControl';

/**
 * Each key also becomes part of a test ID, such as `history-play-button`, so renaming one breaks
 * whatever looks for it.
 */
const BUTTONS = {
  reload: { icon: 'reload', size: 30, label: 'Back to the start' },
  play: { icon: 'play-circle', size: 60, label: 'Play' },
  pause: { icon: 'pause-circle', size: 60, label: 'Pause' },
} as const;

function PlaybackButton({ kind, onPress }: { kind: keyof typeof BUTTONS; onPress: () => void }) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const { icon, size, label } = BUTTONS[kind];
  return (
    <TouchableOpacity
      role="button"
      aria-label={t(label)}
      testID={`history-${kind}-button`}
      style={styles.button}
      onPress={onPress}
    >
      <MaterialCommunityIcons name={icon} size={size} color={colors.primary} />
    </TouchableOpacity>
  );
}

/** Playing and going back to the start lower the sheet, so that the map can be seen. */
export function PlaybackControls() {
  const dispatch = useDispatch();
  const lowerSheet = useLowerHistorySheet();
  const isPlaying = useStateAtPath('locationHistory.animationEnabled');

  // Sends only the reset of the time; it doesn't itself ask the replay to play or pause.
  const reload = () => {
    lowerSheet();
    dispatch(resetCurrentTimeValue());
  };
  // Pausing leaves the sheet where it is. An unset flag counts as paused, so the first press
  // plays.
  const toggle = () => {
    if (!isPlaying) lowerSheet();
    dispatch(toggleAnimation(!isPlaying));
  };
  return (
    <View style={styles.row}>
      <PlaybackButton kind="reload" onPress={reload} />
      <PlaybackButton kind={isPlaying ? 'pause' : 'play'} onPress={toggle} />
      <SpeedControl style={styles.button} />
    </View>
  );
}

/**
 * Icons of 30 and 60 sit in equal squares of 64, which keeps the row aligned.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-around' },
  button: { width: 64, height: 64, alignItems: 'center', justifyContent: 'center' },
});
