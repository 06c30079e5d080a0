import { StackActions, useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { navigate } from '@/core/navigation/navigation';
import { useComeIntoSight } from '@/core/navigation/useComeIntoSight';
import { useSave } from '@/ui/controls/useSave';
import { readRefusal } from '../failures';
import { publishKyc, resetKyc } from '../state/accountKyc';
import type { KycRequest } from '../types';
import { uploadKycData } from '../workers/uploadKycData';

/** Sends the form's request, and leads on when it has been accepted. */
export function useKycResponse(isEdit: boolean, showError: (message: string) => void) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { isSending, mustWait, send } = useSave(uploadKycData);
  const comeIntoSight = useComeIntoSight();
  const onSaved = async () => {
    await comeIntoSight();
    if (isEdit) navigate('KycSuccessScreen', { isZohoUpdate: true });
    // A form that comes back into sight may have given way to the selection already.
    else if (navigation.isFocused()) navigation.dispatch(StackActions.replace('KycSuccessScreen'));
  };
  const onError = (error: unknown) => {
    showError(readRefusal(error)?.message ?? 'Please try again');
    dispatch(resetKyc());
  };
  return {
    isSending,
    mustWait,
    send: (request: KycRequest) => void send(publishKyc(request)).then(onSaved, onError),
  };
}
