/*
 * Shows the battery temperature forecast of the current vehicle, as a graph and tables under its
 * plate and the account's name. `ShareView` gets the callback that shares the page, and the shared
 * picture is taken from the view that `view` refers to. Whatever is placed inside that view is
 * therefore part of the picture. Its file name derives from the vehicle's tag.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View, type ViewInstance } from 'react-native';
import { useCurrentVehicleId, useOwnAccountValue, useVehicleValue } from '@/core/store/selectors';
import { ConnectedPlate } from '@/features/data/vehicle/components/ConnectedPlate';
import { useShareActions } from '@/features/shared/sharing/hooks/useShareActions';
import { NO_TEXTS } from '@/features/shared/sharing/shareTexts';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { getScreenshotName } from '../batteryTemperature/texts';
import { BctAlertTable } from '../components/batteryTemperature/BctAlertTable';
import { BctGraph } from '../components/batteryTemperature/BctGraph';
import { BctRangeTable } from '../components/batteryTemperature/BctRangeTable';
import { ShareView } from '../components/batteryTemperature/ShareView';
import { useHealthAlgosRefresh } from '../hooks/useHealthAlgosRefresh';

/** Starts with the answer of the card under it. There is no link to a forecast, so it is shared as a picture. */
export function BctGraphScreen() {
  const styles = useStyles();
  const vehicleId = useCurrentVehicleId();
  const fileName = getScreenshotName(useVehicleValue('tag', vehicleId));
  const accountName = useOwnAccountValue('display_name');
  useHealthAlgosRefresh({ fetchesOnFocus: false });
  // The view behind this ref sets `collapsable={false}`, which keeps React Native from optimising
  // the native view away; a capture needs it to exist.
  const view = useRef<ViewInstance>(null);
  const { shareScreenshot } = useShareActions(NO_TEXTS, { view, maps: new Set(), fileName });

  return (
    <ScrollView>
      <View ref={view} collapsable={false} style={styles.picture}>
        <View style={styles.plate}>
          <ConnectedPlate vehicleId={vehicleId} />
          <Typography semiBold>{accountName}</Typography>
        </View>
        <ShareView functionTOTakeShreenShot={shareScreenshot} />
        <BctGraph />
        <BctAlertTable />
        <BctRangeTable />
      </View>
    </ScrollView>
  );
}

/**
 * The background is set on the captured view itself, since the colour of a parent around it would
 * not be in the picture.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  picture: { gap: 15, paddingHorizontal: 15, paddingBottom: 20, backgroundColor: colors.white },
  plate: {
    paddingVertical: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.darkGrey,
  },
}));
