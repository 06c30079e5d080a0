/*
 * Offers a popover menu on a chart, to switch its type or share a picture of it. A choice of type
 * is dispatched to the widget's record, from which `QueryRenderer` picks the visual, so the menu
 * keeps no state of its own. The picture is taken of the view behind `viewShotRef`.
 */
import type { RefObject } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { Divider, Icon } from 'react-native-paper';
import { useDispatch } from 'react-redux';
import { share } from '@/platform/sharing';
import { captureView } from '@/platform/viewCapture';
import { MenuItem } from '@/ui/controls/MenuItem';
import { Popover } from '@/ui/controls/Popover';
import { usePhoneDialog } from '@/ui/controls/usePhoneDialog';
import { changeChartType } from '../state/actions';
import type { ChartType } from '../types';

interface Props {
  widgetId: string;
  /** The view of which "Share Chart" takes a picture. */
  viewShotRef?: RefObject<ViewInstance | null>;
  /**
   * Only marks the current entry. A type that isn't among the entries, such as `stat`, leaves them
   * all unmarked.
   */
  chartType?: ChartType;
}

/**
 * `as const` keeps each `type` a literal, so it fits `ChartType` when dispatched. The order here
 * is the order in the menu.
 */
const ENTRIES = [
  { type: 'table', icon: 'table', title: 'Table' },
  { type: 'line', icon: 'chart-line', title: 'Line Chart' },
  { type: 'pie', icon: 'chart-pie', title: 'Pie Chart' },
  { type: 'bar', icon: 'chart-bar', title: 'Bar Chart' },
] as const;

/** A failure isn't worth a message: the user sees that no sheet opened. */
async function sharePicture(view: ViewInstance | null | undefined): Promise<void> {
  // The ref is read at the press, not while drawing, when it may still be empty. Without a ref or
  // a mounted view nothing happens.
  if (!view) return;
  // One `catch` covers both the capture and the share, so the promise doesn't reject for either.
  // The time in the name keeps pictures taken at different moments apart.
  await captureView(view, { fileName: `chart-${Date.now()}` })
    .then((file) => share({ file }))
    .catch(() => {});
}

export function MenuContiner({ widgetId, viewShotRef, chartType }: Props) {
  const dispatch = useDispatch();
  const { open } = usePhoneDialog();
  return (
    <Popover
      label="Chart menu"
      color="white"
      style={styles.menu}
      anchor={
        <View style={styles.button}>
          <Icon source="dots-vertical" size={22} color="grey" />
        </View>
      }
    >
      {(close) => (
        <View role="menu">
          {ENTRIES.map(({ type, ...entry }) => (
            <MenuItem
              key={type}
              {...entry}
              focused={type === chartType}
              onPress={() => {
                dispatch(changeChartType(type, widgetId));
                close();
              }}
            />
          ))}
          <Divider />
          <MenuItem
            icon="cellphone-screenshot"
            title="Share Chart"
            onPress={() => void open(() => sharePicture(viewShotRef?.current))}
          />
        </View>
      )}
    </Popover>
  );
}

const styles = StyleSheet.create({ menu: { width: 180, paddingHorizontal: 0 }, button: { padding: 8 } });
