/*
 * Collects the reason, the comment and the contact details for a cancellation. Reason and comment
 * are written to the store on every change, where the submit button reads them; email and phone go
 * through the contact hook. Nothing is sent from here, and missing or invalid entries are marked
 * only once the hook's showValidation is on.
 */
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ReasonTypes, ReasonValue } from '@/features/customers/subscriptions/cancelRequest';
import { useContactDetails } from '@/features/customers/subscriptions/hooks/useContactDetails';
import {
  selectCancellation,
  setCancelComment,
  setCancelReason,
} from '@/features/customers/subscriptions/state/subscriptions';
import { DropDownPickerWrapper } from '@/ui/controls/DropDownPickerWrapper';
import { InputWithTitle } from '@/ui/controls/InputWithTitle';
import { Typography } from '@/ui/text/Typography';

/**
 * Spread into each field label. The const assertion keeps the colour as a literal type instead of
 * widening it to string.
 */
const LABEL = { semiBold: true, size: 15, color: 'muted_text' } as const;

/** Why the subscriptions are cancelled, and where to confirm it. */
export function FeedbackInputs() {
  const dispatch = useDispatch();
  const { cancelReason, cancelComment } = useSelector(selectCancellation);
  const contact = useContactDetails();
  // Adds a star to the label of the comment for these two reasons; for the others the label ends
  // without one.
  const invitesComment = cancelReason === ReasonValue.SERVICE_ISSUE || cancelReason === ReasonValue.OTHER;

  // Reason and comment outlive this component in the store, so they are emptied on each mount, or
  // the form would open with the answers of an earlier visit. A layout effect does this before the
  // first paint, so the old answers don't flash up. It also means that remounting the form
  // discards what was entered.
  useLayoutEffect(() => {
    dispatch(setCancelReason(''));
    dispatch(setCancelComment(''));
  }, [dispatch]);

  // An empty reason is the unset state, which is why the alert tests it for falsiness. It needs
  // both conditions: a fresh form has no reason but shows no alert yet.
  return (
    <>
      <View style={[styles.field, styles.aboveOthers]}>
        <Typography {...LABEL}>
          Choose a reason for cancelling subscription
          <Typography bold color="critical">
            {' *'}
          </Typography>
        </Typography>
        {contact.showValidation && !cancelReason && (
          <Typography role="alert" color="error">
            Please provide a reason
          </Typography>
        )}
        <DropDownPickerWrapper
          items={ReasonTypes}
          value={cancelReason}
          placeholder="Select a reason"
          onChange={(reason) => dispatch(setCancelReason(reason))}
        />
      </View>
      <View style={styles.field}>
        <Typography
          {...LABEL}
        >{`Please tell us in detail why you are cancelling subscription${invitesComment ? '*' : ''}`}</Typography>
        <InputWithTitle
          multiline
          numberOfLines={5}
          value={cancelComment}
          placeholderText="Mention in detail the reason for cancellation and how we can help you to stay longer"
          onChangeText={(comment) => dispatch(setCancelComment(comment))}
        />
      </View>
      <View style={styles.field}>
        <Typography {...LABEL}>
          Please provide the email address for which you would like to receive notifications.
        </Typography>
        <InputWithTitle
          mandatory
          disableCapitalize
          inputMode="email"
          value={contact.email}
          placeholderText="Enter contact email"
          checkValidity={contact.showValidation}
          isValidInput={contact.isValidEmail}
          onChangeText={contact.setEmail}
        />
      </View>
      <View style={styles.field}>
        <Typography {...LABEL}>
          Please provide the mobile number for which you would like to receive notifications.
        </Typography>
        <InputWithTitle
          mandatory
          showPhonePrefix
          inputMode="tel"
          initialCountry={{ country: contact.countryCode, callingCode: contact.countryNumber }}
          value={contact.phoneNo}
          placeholderText="Enter contact phone"
          checkValidity={contact.showValidation}
          isValidInput={contact.isValidNumber}
          onChangeText={contact.setPhoneNo}
          onSelectCountry={({ country, prefix }) => {
            // The calling code and the country are kept apart but describe one choice, and both
            // feed initialCountry above. Set them together, or the prefix and the country would
            // disagree.
            contact.setCountryNumber(prefix);
            contact.setCountryCode(country);
          }}
        />
      </View>
    </>
  );
}

/**
 * Later siblings are drawn over earlier ones, so the reason field is raised to let its open
 * dropdown cover the fields below it.
 */
const styles = StyleSheet.create({
  field: { gap: 6 },
  aboveOthers: { zIndex: 1 },
});
