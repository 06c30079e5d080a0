/*
 * Collects the type of visit and sends the check-in, then gives way to the view that tells the
 * outcome. CheckinForm holds the switch between the two, showsResult, which starts true when the
 * dialog was opened for a check-out and turns true when a check-in succeeds. NewVisitForm takes
 * the position, the loading state and the sending from useVisitCall. The same position feeds the
 * address row, through usePlaceText, and the request.
 */
import { format } from 'date-fns';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextInput } from 'react-native-paper';
import { getAddressAPI } from '@/core/geo/getAddress';
import { useBlurHandler } from '@/core/navigation/useBlurHandler';
import { useLookUp } from '@/core/shared/useLookUp';
import { useVisitCall } from '@/features/customers/visits/hooks/useVisitCall';
import type { VisitType } from '@/features/customers/visits/types';
import { useTranslation } from '@/i18n';
import type { Coordinate } from '@/platform/map/types';
import { Button } from '@/ui/controls/Button';
import { DialogCard } from '@/ui/controls/DialogCard';
import { showSnackbar } from '@/ui/controls/snackbar';
import { Placeholder } from '@/ui/placeholders/Placeholder';
import { PlaceholderLine } from '@/ui/placeholders/PlaceholderLine';
import { Typography } from '@/ui/text/Typography';
import { withOneCapital } from '@/ui/text/textCase';
import { CheckoutForm, type VisitDialogProps } from './CheckoutForm';
import { ButtonRow, FieldRow } from './DialogRows';
import { MeetingTypeDropdown } from './MeetingTypeDropdown';

/** What the dialog holds: the form that begins a visit, and then the view that ends it. */
export function CheckinForm(props: VisitDialogProps) {
  // The prop counts at mount only: a later change to it doesn't move the dialog to the other view.
  const [showsResult, setShowsResult] = useState(props.showCheckoutDirectly);

  // A visit begins there and then: the form doesn't wait behind what a tapped push has opened.
  useBlurHandler(props.closeModal, true);

  // After a check-in showCheckoutDirectly is still false, so CheckoutForm starts with its
  // confirmation and not with its question.
  if (showsResult) return <CheckoutForm {...props} />;
  return <NewVisitForm {...props} onCheckedIn={() => setShowsResult(true)} />;
}

interface NewVisitProps extends Pick<VisitDialogProps, 'accountId' | 'closeModal'> {
  onCheckedIn: () => void;
}

/** Asks for the phone's position as it opens, so a check-out must not mount it: that asks for its own. */
function NewVisitForm({ accountId, closeModal, onCheckedIn }: NewVisitProps) {
  const { t } = useTranslation();
  const { accountName, isLoading, location, placeError, getLocation, checkIn } = useVisitCall(accountId);
  const place = usePlaceText(location);
  // Date.now is handed over uncalled, so React runs it once, at mount. The row keeps showing when
  // the form was opened, while checkIn reads the clock again for the request.
  const [openedAt] = useState(Date.now);
  const [visitType, setVisitType] = useState<VisitType | undefined>('visit');

  const submit = () => {
    // onCheckedIn travels with the request as its success callback, so the form stays as it is
    // after a failure, or when there is no position yet and nothing is sent.
    if (visitType) checkIn(visitType, onCheckedIn);
    else showSnackbar('PLEASE SELECT TYPE OF VISIT', { color: 'danger' });
  };

  return (
    <DialogCard title="Check-in" onClose={closeModal}>
      <FieldRow label={t('Account')}>
        <Typography semiBold>{accountName || '--'}</Typography>
      </FieldRow>
      <FieldRow label="Address">
        {placeError && (
          <View style={styles.error}>
            <Typography color="error" style={styles.reason}>
              {placeError}
            </Typography>
            <Button compact uppercase={false} onPress={getLocation}>
              {withOneCapital(t('Retry'))}
            </Button>
          </View>
        )}
        {place ? <Typography>{place}</Typography> : !placeError && <AddressPlaceholder />}
      </FieldRow>
      <FieldRow label={t('Date & Time')}>
        <TextInput
          disabled
          dense
          mode="flat"
          accessibilityLabel={t('Date & Time')}
          value={format(openedAt, 'dd/MM/yyyy, h:mm aaa')}
          style={styles.moment}
        />
      </FieldRow>
      <FieldRow label={t('Type of Visit')}>
        <MeetingTypeDropdown value={visitType} setValue={setVisitType} />
      </FieldRow>
      <ButtonRow>
        <Button uppercase={false} disabled={isLoading} onPress={closeModal}>
          {t('Cancel')}
        </Button>
        <Button mode="contained" uppercase={false} loading={isLoading} disabled={isLoading} onPress={submit}>
          {t('Check in')}
        </Button>
      </ButtonRow>
    </DialogCard>
  );
}

/** The address of a position, and its degrees while none is known. */
function usePlaceText(location: Coordinate | null): string | undefined {
  // Both the key of the lookup and the text to fall back on: latitude 1.5 and longitude 2 give
  // '1.5, 2'. A string compares by value, so a new location object with the same numbers makes the
  // same key.
  const degrees = location ? `${location.latitude}, ${location.longitude}` : undefined;
  const { value: address } = useLookUp<string | undefined>(degrees, async (show) => {
    if (location) show((await getAddressAPI(location.latitude, location.longitude)).address);
  });
  // An empty address falls back to the degrees too, which `??` would not do. Without a position
  // the result is undefined, and the form shows the error or the placeholder instead.
  return address || degrees;
}

function AddressPlaceholder() {
  return (
    <Placeholder>
      <PlaceholderLine height={35} style={styles.placeholder} />
    </Placeholder>
  );
}

const styles = StyleSheet.create({
  error: { flexDirection: 'row', alignItems: 'center' },
  reason: { flex: 1 },
  moment: { height: 35, fontSize: 15 },
  placeholder: { borderRadius: 5 },
});
