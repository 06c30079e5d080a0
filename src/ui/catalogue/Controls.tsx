import { type ComponentProps, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AlertBox } from '@/ui/controls/AlertBox';
import { AlertModal } from '@/ui/controls/AlertModal';
import { Button } from '@/ui/controls/Button';
import { CheckBox } from '@/ui/controls/CheckBox';
import { CustomModal } from '@/ui/controls/CustomModal';
import { InformationButton } from '@/ui/controls/InformationButton';
import { RadioButton } from '@/ui/controls/RadioButton';
import { SearchableSelect } from '@/ui/controls/SearchableSelect';
import { showSnackbar } from '@/ui/controls/snackbar';
import { TextDivider } from '@/ui/controls/TextDivider';
import { Title } from '@/ui/controls/Title';
import { useAlertModal } from '@/ui/controls/useAlertModal';
import { Typography } from '@/ui/text/Typography';
import { CatalogueSection } from './CatalogueSection';

/** Every control in each of its states, for the automated tests. */
export function Controls() {
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Texts />
      <CheckBoxes />
      <RadioButtons />
      <MessageBoxes />
      <Selects />
      <Dialogs />
      <Notices />
    </ScrollView>
  );
}

function Texts() {
  return (
    <CatalogueSection title="Text">
      <Typography size={24} bold>
        Bold 24
      </Typography>
      <Typography size={18} semiBold>
        Semi-bold 18
      </Typography>
      <Typography>Regular años, İstanbul, Québécois, ₹ 1,250</Typography>
      <Typography translatable capitalize color="muted_text">
        no results found
      </Typography>
      <Typography hiddenText>MH 12 AB 1234</Typography>
      <TextDivider text="OR" />
      <Title style={styles.ownTitle}>Title in its own colour</Title>
    </CatalogueSection>
  );
}

function CheckBoxes() {
  const [value, setValue] = useState(false);
  return (
    <CatalogueSection title="Check boxes">
      <View style={styles.row}>
        <CheckBox title="Press me" value={value} onValueChange={setValue} />
        <CheckBox title="Large" size="large" value />
      </View>
      <View style={styles.row}>
        <CheckBox title="Disabled" disabled />
        <CheckBox title="Disabled, ticked" disabled value />
      </View>
    </CatalogueSection>
  );
}

function RadioButtons() {
  const [chosen, setChosen] = useState('Odometer');
  return (
    <CatalogueSection title="Radio buttons">
      <View style={styles.row}>
        {['Odometer', 'GPS'].map((label) => (
          <RadioButton
            key={label}
            label={label}
            checked={chosen === label}
            onPress={() => setChosen(label)}
          />
        ))}
        <RadioButton />
        <RadioButton checked />
      </View>
    </CatalogueSection>
  );
}

function MessageBoxes() {
  return (
    <CatalogueSection title="Message boxes">
      <AlertBox type="success" text="vehicle updated" />
      <AlertBox type="error" text="invalid_otp_entered" />
      <AlertBox type="info" text="no vehicles found in due or overdue" />
      <AlertBox
        type="warning"
        text="Driver assigned to another vehicle. Saving changes will unassign drivers from their current vehicles."
      />
      <AlertBox text="no hubs available" />
    </CatalogueSection>
  );
}

const CITIES = [
  'New Delhi',
  'Pune',
  'Chennai',
  'Kolkata',
  'Jaipur',
  'Surat',
  'Indore',
  'Nagpur',
  'Kochi',
].map((label) => ({ id: label, label, subtitle: `Depot ${label}` }));

function Selects() {
  return (
    <CatalogueSection title="Selects">
      <SearchableSelect
        title="Select a city"
        placeholder="City"
        items={CITIES}
        searchable
        searchablePlaceholder="Search cities"
        autoFilter
      />
      <SearchableSelect title="Loading select" placeholder="Loading" loading />
      <SearchableSelect placeholder="Empty" />
      <SearchableSelect title="Disabled select" value="Pune" disabled />
    </CatalogueSection>
  );
}

const DIALOGS: Record<string, Partial<ComponentProps<typeof AlertModal>>> = {
  Question: {
    title: 'are you sure you want to exit',
    subtitle: 'this action will log you out from selected sessions',
    buttons: [{ text: 'Cancel' }, { text: 'Yes', isPrimary: true }],
  },
  'No way round': {
    title: 'Success',
    hideCloseButton: true,
    subtitle: 'Camera has been added to the vehicle',
  },
  Busy: { title: 'Saving', buttons: [{ text: 'Save', isPrimary: true, loading: true }] },
};

function Dialogs() {
  const sheet = useAlertModal();
  return (
    <CatalogueSection title="Dialogs and bubbles">
      <View style={styles.row}>
        {Object.entries(DIALOGS).map(([name, props]) => (
          <Dialog key={name} name={name} {...props} />
        ))}
        <Button mode="outlined" onPress={sheet.showAlert}>
          Sliding
        </Button>
        <InformationButton text="data_storage_location" />
      </View>
      <CustomModal
        isVisible={sheet.alertVisible}
        animation="slide"
        onBackdropPress={sheet.hideAlert}
        onBackButtonPress={sheet.hideAlert}
      >
        <View style={styles.sheet}>
          <Typography size={18} semiBold>
            Slides in from the bottom
          </Typography>
          <Button
            mode="contained"
            onPress={() => showSnackbar('Above the modal', { color: 'snackbarGreen' })}
          >
            Notice above
          </Button>
        </View>
      </CustomModal>
    </CatalogueSection>
  );
}

function Dialog({ name, ...props }: { name: string } & Partial<ComponentProps<typeof AlertModal>>) {
  const { alertVisible, showAlert, hideAlert } = useAlertModal();
  return (
    <>
      <Button mode="outlined" onPress={showAlert}>
        {name}
      </Button>
      <AlertModal title={name} {...props} visible={alertVisible} onClose={hideAlert} />
    </>
  );
}

function Notices() {
  return (
    <CatalogueSection title="Notices">
      <View style={styles.row}>
        <Button mode="outlined" onPress={() => showSnackbar('Invalid Date')}>
          Plain
        </Button>
        <Button
          mode="outlined"
          onPress={() =>
            showSnackbar('Failed to export geofence list', { color: 'danger', duration: 'long' })
          }
        >
          Failure
        </Button>
      </View>
    </CatalogueSection>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  content: { padding: 20, width: '100%', maxWidth: 520, alignSelf: 'center' },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  ownTitle: { color: '#2185D0', textTransform: 'none' },
  sheet: {
    gap: 20,
    padding: 24,
    backgroundColor: 'white',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
});
