import { View } from 'react-native';
import { AppBar as Bar } from '@/ui/controls/AppBar';
import { CloseButton } from '@/ui/controls/CloseButton';
import { Plate } from '@/ui/text/Plate';

/** Heads a report's details. */
export const AppBar = ({ plate }: { plate?: string }) => (
  <View testID="report-details-header">
    <Bar title={plate ? <Plate plate={plate} /> : 'Report Details'} end={<CloseButton />} />
  </View>
);
