/*
 * Collects a driver's personal details and phone number, puts them in the store and saves the
 * driver before the stepper moves on. All inputs work on the values of one step form, which starts
 * from what the store holds. While the unverified list is selected and a sighting is open, the
 * plain name input gives way to one that also offers existing drivers, and what the user does
 * there sets the edit type. The main button closes the suggestions and hands the step form a
 * callback; that callback first dispatches the values and then calls the save.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useDriverSelectedListType } from '@/features/data/drivers/hooks/useDriverSelectedListType';
import {
  setFormEditType,
  setPersonalDetails,
  setPhoneNumber,
} from '@/features/data/drivers/state/newDriverForm';
import { BloodGroups, getDriverBloodGroupValue } from '@/features/onboarding/driverManagement/bloodGroups';
import { PERSONAL_RULES, type PersonalStepValues } from '@/features/onboarding/driverManagement/formRules';
import { useDriverSave } from '@/features/onboarding/driverManagement/hooks/useDriverSave';
import { useDriversList } from '@/features/onboarding/driverManagement/hooks/useDriversList';
import { useStepForm } from '@/features/onboarding/driverManagement/hooks/useStepForm';
import { useStoredForm } from '@/features/onboarding/driverManagement/hooks/useStoredForm';
import { useTranslation } from '@/i18n';
import { ActionButton } from '@/ui/controls/ActionButton';
import { FormPage } from '@/ui/controls/FormPage';
import { SearchableSelect } from '@/ui/controls/SearchableSelect';
import { FailureLine } from '@/ui/emptyState/FailureLine';
import { Typography } from '@/ui/text/Typography';
import { startCase } from '@/ui/text/textCase';
import { DropdownInput } from './DropdownInput';
import { ExpiryDateField } from './ExpiryDateField';
import { Field, type FieldProps, FormTextField, RequiredMark, SectionTitle } from './fields';
import { KycFormHeader } from './KycFormHeader';
import { useStepper } from './Stepper';
import { UnverifiedDriverCarousel } from './UnverifiedDriverCarousel';

/**
 * The select hands back an item with an id, so a group's value becomes the id here, and that id is
 * what goes into the form as bloodGroup.
 */
const BLOOD_GROUP_ITEMS = BloodGroups.map(({ value, label }) => ({ id: value, label }));

interface SightingNameProps extends Pick<FieldProps, 'error' | 'fieldRef'> {
  value: string;
  onChangeText: (name: string) => void;
  /**
   * Takes values for the whole step, not just the name. The form passes its own reset here.
   */
  onSelectExistingDriver: (values: PersonalStepValues) => void;
  /**
   * Gives the parent a function that closes the suggestions, so that touches and focus elsewhere
   * in the form can close a list which the parent doesn't own.
   */
  setBlurHandler: (close: () => void) => void;
}

/** A name that is chosen gives the sighting to that driver; one that is typed, to a new driver. */
function SightingNameField({
  value,
  error,
  fieldRef,
  onChangeText,
  onSelectExistingDriver,
  setBlurHandler,
}: SightingNameProps) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { drivers, setSearchText, onTryAgain, onChangeItem } = useDriversList({ onSelectExistingDriver });
  return (
    <Field label="driver name" required error={error} fieldRef={fieldRef}>
      <DropdownInput
        items={drivers}
        textInputProps={{
          value,
          accessibilityLabel: t('driver name'),
          placeholder: t('Name'),
          autoCapitalize: 'words',
          isInvalid: Boolean(error),
        }}
        setBlurHandler={setBlurHandler}
        onChangeText={(text) => {
          // The text goes two ways: to the search behind the suggestions, and to the form as the
          // name. The edit type is set on each change too, so a name that is altered after a
          // driver was chosen no longer counts as verify-existing.
          setSearchText(text);
          onChangeText(text);
          dispatch(setFormEditType('create-from-unverified'));
        }}
        onSelectItem={(driver) => {
          // Undoes the create-from-unverified that typing has set on the way to this choice.
          onChangeItem(driver);
          dispatch(setFormEditType('verify-existing'));
        }}
      />
      {/* Else a driver whom the account has would be entered once more. */}
      {onTryAgain && <FailureLine onTryAgain={onTryAgain} />}
    </Field>
  );
}

/** The form's first step. It saves the driver already, so that the next can verify their number. */
export function PersonalDetailsForm() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { currentStep, nextStep } = useStepper();
  const { personalDetails, contactDetails } = useStoredForm();
  // The callback also replaces the edit type that the name field has set, so that the driver is
  // treated from then on as one who exists already.
  const { isSaving, mustWait, save } = useDriverSave(
    () => {
      nextStep();
      dispatch(setFormEditType('edit'));
    },
    { hideResponse: true },
  );
  const openSighting = useStateAtPath('unverifiedDriversList.currentUnverifiedDriver');
  // A sighting can still lie in the store when the other list is selected. It counts only for the
  // unverified list; with null the form shows neither pictures nor suggestions.
  const sighting = useDriverSelectedListType().isUnverifiedList ? openSighting : null;
  // The store keeps the phone number with the contact details, but this step asks for it. It is
  // merged in here and dispatched on its own again in saveValues.
  const { values, mark, bind, change, reset, submit, scrollRef } = useStepForm<PersonalStepValues>(
    { ...personalDetails, phoneNumber: contactDetails.phoneNumber },
    PERSONAL_RULES,
  );
  // A ref and not state, since storing the function must not render the form again. It stays
  // undefined while there is no sighting, hence the optional call below.
  const suggestionsCloser = useRef<() => void>(undefined);
  const closeSuggestions = () => {
    suggestionsCloser.current?.();
    // As the answer to onStartShouldSetResponder, false means that the view doesn't claim the
    // touch, so it closes the list in passing and leaves the touch to others. An input that claims
    // the touch itself is asked before this view, which is why the other inputs also close the
    // list when they get focus or open.
    return false;
  };

  const saveValues = () => {
    // The save is given no values, so both dispatches have to come before it.
    dispatch(setPersonalDetails(values));
    dispatch(setPhoneNumber(values.phoneNumber));
    save();
  };

  const goOn = () => {
    // Comes first, so the suggestions are closed whether or not the submit gets as far as saving.
    closeSuggestions();
    submit(saveValues);
  };

  return (
    <>
      <KycFormHeader currentStep={currentStep} />
      <FormPage
        scrollRef={scrollRef}
        isSending={isSaving}
        action={<ActionButton label={t('next')} loading={mustWait} onPress={goOn} />}
      >
        {/* Inside the scroll view, which takes a tap for itself while the keyboard is up. */}
        <View onStartShouldSetResponder={closeSuggestions} style={styles.fields}>
          {sighting && <UnverifiedDriverCarousel unverifiedDriver={sighting} minimized />}
          <View>
            <SectionTitle title="personal details" />
            <Typography size={12} color="muted_text">
              <RequiredMark /> {startCase(t('indicates mandatory fields'))}
            </Typography>
          </View>
          {sighting ? (
            <SightingNameField
              {...bind('name')}
              onSelectExistingDriver={reset}
              setBlurHandler={(close) => {
                suggestionsCloser.current = close;
              }}
            />
          ) : (
            <FormTextField
              {...bind('name')}
              label="driver name"
              required
              placeholder="Name"
              autoCapitalize="words"
            />
          )}
          <FormTextField {...bind('age')} label="Age" inputMode="numeric" onFocus={closeSuggestions} />
          <Field label="Blood Group">
            <SearchableSelect
              items={BLOOD_GROUP_ITEMS}
              value={getDriverBloodGroupValue(values.bloodGroup, true)}
              title={t('select blood group')}
              placeholder={t('select blood group')}
              onOpenDropdown={closeSuggestions}
              onChangeItem={({ id }) => change('bloodGroup', id)}
            />
          </Field>
          <FormTextField
            {...bind('drivingLicenseNumber')}
            label="Driving License Number"
            required
            autoCapitalize="characters"
            onFocus={closeSuggestions}
          />
          <ExpiryDateField
            {...mark('expiryDate')}
            value={values.expiryDate}
            onChange={(date) => change('expiryDate', date)}
          />
          <FormTextField
            {...bind('badgeNumber')}
            label="badge number"
            autoCapitalize="characters"
            onFocus={closeSuggestions}
          />
          <FormTextField
            {...bind('phoneNumber')}
            label="primary mobile number"
            required
            placeholder="Enter Mobile Number"
            inputMode="tel"
            onFocus={closeSuggestions}
          />
        </View>
      </FormPage>
    </>
  );
}

const styles = StyleSheet.create({ fields: { gap: 20 } });
