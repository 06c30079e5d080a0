import { StackActions, useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { navigate } from '@/core/navigation/navigation';
import { useSave } from '@/ui/controls/useSave';
import { readRefusal } from '../failures';
import { publishKyc, resetKyc } from '../state/accountKyc';
import type { KycRequest } from '../types';
import { uploadKycData } from '../workers/uploadKycData';

/** Sends the form's request, and leads on when it has been accepted. */
export function useKycResponse(isEdit: boolean, showError: (message: string) => void) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { isSending, send } = useSave(uploadKycData);
  const onSaved = () => {
    if (isEdit) navigate('KycSuccessScreen', { isZohoUpdate: true });
    else navigation.dispatch(StackActions.replace('KycSuccessScreen'));
  };
  const onError = (error: unknown) => {
    showError(readRefusal(error)?.message ?? 'Please try again');
    dispatch(resetKyc());
  };
  return {
    loading: isSending,
    send: (request: KycRequest) => void send(publishKyc(request)).then(onSaved, onError),
  };
}
