import { StackActions, useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { navigate } from '@/core/navigation/navigation';
import { readRefusal } from '../failures';
import { publishKyc, resetKyc } from '../state/accountKyc';
import type { KycRequest } from '../types';
import { useOwnRequest } from './useOwnRequest';

/** Sends the form's request, and leads on when it has been accepted. */
export function useKycResponse(isEdit: boolean, showError: (message: string) => void) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { loading, start } = useOwnRequest('accountKyc', {
    onSuccess() {
      if (isEdit) navigate('KycSuccessScreen', { isZohoUpdate: true });
      else navigation.dispatch(StackActions.replace('KycSuccessScreen'));
    },
    onFailure(error) {
      showError(readRefusal(error)?.message ?? 'Please try again');
      dispatch(resetKyc());
    },
  });
  return { loading, send: (request: KycRequest) => start(publishKyc(request)) };
}
