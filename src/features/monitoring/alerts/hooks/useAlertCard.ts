import { navigate } from '@/core/navigation/navigation';
import { getRowLocation } from '../list/getRowLocation';
import type { AlertLogRow } from '../list/rowTexts';
import { getAlertType } from '../list/rowWords';

export const useAlertCard = (row: AlertLogRow) => ({
  seeAlertDetails: () =>
    navigate('AlertDetailsScreen', {
      data: { ...row, location: getRowLocation(row), alert_type: getAlertType(row.alert_type) },
      isAlert: true,
    }),
});
