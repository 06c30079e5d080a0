import type { CountryCode } from 'libphonenumber-js/min';
import { useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useUserInConfig } from '@/core/config/ConfigProvider';
import { readContacts } from '../cancelRequest';
import {
  selectCancellation,
  setFeedbackCountry,
  setFeedbackCountryCode,
  setFeedbackEmail,
  setFeedbackPhone,
} from '../state/subscriptions';

function useContactValues() {
  const { contactInfo } = useSelector(selectCancellation);
  const { email, phone } = readContacts(contactInfo);
  return { ...contactInfo, isValidEmail: email !== undefined, isValidNumber: phone !== undefined };
}

/** Where the user wants to hear about a cancellation; it starts with their own address and number. */
export function useContactDetails() {
  const dispatch = useDispatch();
  const user = useUserInConfig();
  const values = useContactValues();
  const ownEmail = user?.email ?? '';
  const ownPhone = String(user?.phone_obj?.phone ?? '');

  useLayoutEffect(() => {
    dispatch(setFeedbackEmail(ownEmail));
    dispatch(setFeedbackPhone(ownPhone));
  }, [ownEmail, ownPhone, dispatch]);

  return {
    ...values,
    setEmail: (email: string) => dispatch(setFeedbackEmail(email)),
    setPhoneNo: (phone: string) => dispatch(setFeedbackPhone(phone)),
    setCountryNumber: (prefix: string) => dispatch(setFeedbackCountry(prefix)),
    setCountryCode: (code: CountryCode) => dispatch(setFeedbackCountryCode(code)),
  };
}
