import type { RouteProp } from '@react-navigation/native';
import { StackActions, useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { ButtonRow } from '@/features/customers/subscriptions/components/ButtonRow';
import { useKycDetails } from '@/features/customers/subscriptions/hooks/paymentAccess';
import { KeyboardScrollView } from '@/platform/keyboard';
import { Button } from '@/ui/controls/Button';
import { CheckBox } from '@/ui/controls/CheckBox';
import { Title } from '@/ui/controls/Title';
import { useHeldFields } from '@/ui/controls/useHeldFields';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { AddressInputs } from '../components/kyc/AddressInputs';
import { BillingDetails } from '../components/kyc/BillingDetails';
import { KycInput } from '../components/kyc/KycInput';
import type { Notice } from '../components/SupportAlert';
import { SupportAlert } from '../components/SupportAlert';
import { useBillingAccount } from '../hooks/billingCustomer';
import { useKycForm } from '../hooks/useKycForm';
import { useKycResponse } from '../hooks/useKycResponse';
import { getCustomerToEdit } from '../kyc/customer';
import { getEditRequest, getRequestBody } from '../kyc/requestBody';
import { BILLING, SHIPPING } from '../kyc/rules';
import { resetKyc } from '../state/accountKyc';

export function KycFormScreen() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const styles = useStyles();
  const customer = getCustomerToEdit(useRoute<RouteProp<RouteParamList, 'KycFormScreen'>>().params);
  const isEdit = customer !== undefined;
  const { customerId } = useBillingAccount();
  const { isKycAvailable } = useKycDetails();
  const form = useKycForm(customer);
  const { values, isSameAsBilling, isShippingEnabled } = form;
  const [notice, setNotice] = useState<Notice>();
  const { isSending, mustWait, send } = useKycResponse(isEdit, (subtitle) =>
    setNotice({ title: 'Error', subtitle }),
  );
  const heldStyle = useHeldFields(isSending);

  // The details were given on another phone, or by an upload that was left while it was under way. This form would ask
  // for a second customer.
  const isOutdated = !isEdit && !mustWait && (customerId !== undefined || isKycAvailable);
  const next = customerId ? 'SubscriptionSelectScreen' : 'KycSuccessScreen';
  useFocusEffect(
    useCallback(() => {
      if (isOutdated) navigation.dispatch(StackActions.replace(next));
    }, [isOutdated, next, navigation]),
  );

  const submit = () => {
    if (!form.validate()) return;
    send(
      customer
        ? getEditRequest(values, isSameAsBilling, customer, customerId)
        : getRequestBody(values, isSameAsBilling),
    );
  };

  const cancel = () => {
    if (!navigation.canGoBack()) return;
    dispatch(resetKyc());
    navigation.goBack();
  };

  return (
    <KeyboardScrollView
      keyboardShouldPersistTaps="handled"
      bottomOffset={40}
      style={styles.screen}
      contentContainerStyle={styles.content}
    >
      <View style={[styles.fields, heldStyle]}>
        <StepTitle title="Billing Details" />
        <BillingDetails form={form} isEdit={isEdit} />

        <StepTitle title="Billing Address" addMargin />
        <AddressInputs form={form} title="Billing Address" fields={BILLING} />

        <StepTitle title="Shipping Address" addMargin />
        <CheckBox
          title="Same as Billing Address"
          value={isSameAsBilling}
          disabled={!isShippingEnabled}
          onValueChange={form.setSameAsBilling}
        />
        <AddressInputs
          form={form}
          title="Shipping Address"
          fields={SHIPPING}
          disabled={isSameAsBilling || !isShippingEnabled}
        />

        <StepTitle title="Contact Details" addMargin />
        <KycInput form={form} field="name" label="Full Name" placeholder="Enter full name" />
        <KycInput
          form={form}
          field="contactNumber"
          label="Mobile Number"
          placeholder="Enter mobile number"
          keyboardType="number-pad"
        />
        <KycInput
          form={form}
          field="contactEmail"
          label="Email"
          placeholder="Enter email"
          keyboardType="email-address"
          autoCapitalize="none"
        />
      </View>

      <ButtonRow>
        <Button contentStyle={styles.button} onPress={cancel}>
          Cancel
        </Button>
        <Button
          mode="contained"
          loading={mustWait}
          disabled={mustWait}
          contentStyle={styles.button}
          onPress={submit}
        >
          Submit
        </Button>
      </ButtonRow>
      <SupportAlert notice={notice} onClose={() => setNotice(undefined)} />
    </KeyboardScrollView>
  );
}

function StepTitle({ title, addMargin = false }: { title: string; addMargin?: boolean }) {
  return <Title style={{ marginTop: addMargin ? 16 : 0, marginBottom: -4 }}>{title}</Title>;
}

const useStyles = makeThemedStyles(({ colors }) => ({
  screen: { flex: 1, borderTopWidth: 1, borderColor: colors.border, backgroundColor: colors.background },
  content: { gap: 14, padding: 16, paddingBottom: 384 },
  fields: { gap: 14 },
  button: { height: 44 },
}));
