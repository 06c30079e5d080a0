/*
 * Keeps what was entered in the driver form while the user moves between its steps. A step hands
 * over its whole part, which replaces the one held, with surrounding blanks removed from the typed
 * texts. `created` lives beside the form so that it outlasts a failed save, and goes when the form
 * is cleared.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ContactDetails, DriverBody, DriverForm, DriverFormEditType, PersonalDetails } from '../types';

/** The driver form's values between its steps. */
export interface NewDriverFormState {
  driverForm: DriverForm;
  /**
   * Set separately from `firstEditType`; changing one leaves the other as it is.
   */
  editType: DriverFormEditType | null;
  /** The one that the form was opened with; it gives the title. */
  firstEditType: DriverFormEditType | null;
  /**
   * The driver whom the form has created already, though the save as a whole failed; without an answer to that, what was
   * sent. The next try must not create them again.
   */
  created: { id: string } | { sent: DriverBody } | null;
}

/**
 * Serves as the initial state and as the value to clear to. Reducers work on Immer drafts, so a
 * later `setPhoneNumber` changes a copy and this object stays blank.
 */
export const EMPTY_DRIVER_FORM: DriverForm = {
  personalDetails: {
    name: '',
    age: '',
    bloodGroup: '',
    drivingLicenseNumber: '',
    expiryDate: null,
    badgeNumber: '',
  },
  contactDetails: { phoneNumber: '', emergencyMobileNumber: '', relationWithDriver: '' },
};

const initialState: NewDriverFormState = {
  driverForm: EMPTY_DRIVER_FORM,
  editType: null,
  firstEditType: null,
  created: null,
};

const slice = createSlice({
  name: 'newDriverForm',
  initialState,
  reducers: {
    setPersonalDetails({ driverForm }, { payload }: PayloadAction<PersonalDetails>) {
      // Naming the fields keeps any other property of the payload out of the state. `expiryDate`
      // may be null and is taken as it is; the trimmed fields must be strings, or `trim` throws.
      driverForm.personalDetails = {
        name: payload.name.trim(),
        age: payload.age.trim(),
        bloodGroup: payload.bloodGroup,
        drivingLicenseNumber: payload.drivingLicenseNumber.trim(),
        expiryDate: payload.expiryDate,
        badgeNumber: payload.badgeNumber.trim(),
      };
    },
    setContactDetails({ driverForm }, { payload }: PayloadAction<ContactDetails>) {
      driverForm.contactDetails = {
        phoneNumber: payload.phoneNumber.trim(),
        emergencyMobileNumber: payload.emergencyMobileNumber.trim(),
        relationWithDriver: payload.relationWithDriver.trim(),
      };
    },
    setPhoneNumber({ driverForm }, { payload }: PayloadAction<string>) {
      // Changes this one field and keeps the other contact details: " 9876543210 " is stored as
      // "9876543210".
      driverForm.contactDetails.phoneNumber = payload.trim();
    },
    clearFormDetails(state) {
      state.driverForm = EMPTY_DRIVER_FORM;
      // Has to go together with the values, or the next driver entered would be taken for the one
      // created before. Both edit types stay.
      state.created = null;
    },
    setCreatedDriver(state, { payload }: PayloadAction<NewDriverFormState['created']>) {
      // Replaces the former value whole, so an `id` takes the place of what was `sent`, and null
      // forgets both.
      state.created = payload;
    },
    setFormEditType(state, { payload }: PayloadAction<DriverFormEditType | null>) {
      state.editType = payload;
    },
    setFirstEditType(state, { payload }: PayloadAction<DriverFormEditType | null>) {
      state.firstEditType = payload;
    },
  },
});

export const newDriverFormReducer = slice.reducer;
export const {
  setPersonalDetails,
  setContactDetails,
  setPhoneNumber,
  clearFormDetails,
  setCreatedDriver,
  setFormEditType,
  setFirstEditType,
} = slice.actions;
