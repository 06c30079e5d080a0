import { useEffect, useState, useSyncExternalStore } from 'react';
import { ScrollView, View } from 'react-native';
import { IconButton } from 'react-native-paper';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardStickyView } from '@/platform/keyboard';
import { ChipWithCount } from '@/ui/controls/ChipWithCount';
import { ErrorBoundary } from '@/ui/controls/ErrorBoundary';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { ActionsPanel } from './ActionsPanel';
import { actionLog } from './actionLog';
import { ControlsPanel } from './ControlsPanel';
import type { Story } from './story';

type Panel = 'controls' | 'actions';

const callbacksOf = ({ argumentSettings }: Story) =>
  Object.fromEntries(
    Object.entries(argumentSettings).map(([name, { action }]) => [name, () => actionLog.record(action)]),
  );

/** One story, above its controls or its action log. A press on the open panel's tab gives the story all the room. */
export function StoryView({ story }: { story: Story }) {
  const { Component, Wrapper, initialArguments } = story;
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const [values, setValues] = useState(initialArguments);
  const [resets, setResets] = useState(0);
  const [panel, setPanel] = useState<Panel | undefined>('controls');
  const entries = useSyncExternalStore(actionLog.subscribe, actionLog.getEntries);
  useEffect(() => actionLog.clear(), []);

  const tab = (name: Panel) => ({
    isSelected: panel === name,
    onPress: () => setPanel(panel === name ? undefined : name),
  });
  const reset = () => {
    setValues(initialArguments);
    setResets(resets + 1);
    actionLog.clear();
  };

  return (
    <View style={styles.fill}>
      <View key={resets} testID="story" style={styles.preview}>
        <ErrorBoundary subject={values}>
          <Wrapper>
            <Component {...values} {...callbacksOf(story)} />
          </Wrapper>
        </ErrorBoundary>
      </View>
      <KeyboardStickyView bottomInset={insets.bottom}>
        <View role="tablist" style={styles.tabs}>
          <ChipWithCount label="Controls" count={null} {...tab('controls')} />
          <ChipWithCount label="Actions" count={entries.length} {...tab('actions')} />
          <IconButton
            icon="restore"
            accessibilityLabel="Reset the story"
            onPress={reset}
            style={styles.reset}
          />
        </View>
        {panel && (
          <View style={styles.panel}>
            <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.panelContent}>
              {panel === 'controls' ? (
                <ControlsPanel key={resets} values={values} onChange={setValues} />
              ) : (
                <ActionsPanel entries={entries} />
              )}
            </ScrollView>
          </View>
        )}
      </KeyboardStickyView>
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  fill: { flex: 1 },
  preview: { flex: 1, overflow: 'hidden' },
  tabs: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: 12,
    borderTopWidth: 1,
    borderColor: colors.border,
    backgroundColor: colors.background,
  },
  reset: { marginLeft: 'auto' },
  panel: { height: 150, backgroundColor: colors.background },
  panelContent: { gap: 8, paddingHorizontal: 12, paddingBottom: 12 },
}));
