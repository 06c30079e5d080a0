/*
 * Leads the dialog through the end of a visit, with the title and the buttons following stage. It
 * starts at 'checkedIn' or 'asking', and only 'asking' can move on, to 'checkedOut', when
 * CheckoutButton reports success. The times that come with that report take the place of the
 * reminder.
 */
import { useState } from 'react';
import type { VisitTimes } from '@/features/customers/visits/types';
import { Button } from '@/ui/controls/Button';
import { DialogCard } from '@/ui/controls/DialogCard';
import { ConfigText } from '@/ui/text/ConfigText';
import { Typography } from '@/ui/text/Typography';
import { CheckoutButton } from './CheckoutButton';
import { ButtonRow, FieldRow } from './DialogRows';

export interface VisitDialogProps {
  accountId: string;
  /** The dialog was opened to end a visit. */
  showCheckoutDirectly: boolean;
  closeModal: () => void;
}

/**
 * The keys are also the type of stage, so a new stage has to get its title here before setStage
 * accepts it.
 */
const TITLES = {
  checkedIn: 'Successfully checked in',
  asking: 'Do you want to checkout?',
  checkedOut: 'Checked out successfully',
};

/** Confirms a check-in, or asks for the check-out and confirms that. */
export function CheckoutForm({ accountId, showCheckoutDirectly, closeModal }: VisitDialogProps) {
  const [stage, setStage] = useState<keyof typeof TITLES>(showCheckoutDirectly ? 'asking' : 'checkedIn');
  const [times, setTimes] = useState<VisitTimes>();

  // Given to CheckoutButton in place of its own snackbar, so the dialog itself tells the outcome.
  // Both updates land in one render, and the title changes together with the times.
  const onCheckoutSuccess = (told?: VisitTimes) => {
    setTimes(told);
    setStage('checkedOut');
  };

  return (
    <DialogCard title={TITLES[stage]} onClose={closeModal}>
      {times?.checkinTime && times.checkoutTime ? (
        <>
          <FieldRow label="Checkin Time">
            <ConfigText.Date semiBold>{times.checkinTime}</ConfigText.Date>
          </FieldRow>
          <FieldRow label="Checkout Time">
            <ConfigText.Date semiBold>{times.checkoutTime}</ConfigText.Date>
          </FieldRow>
        </>
      ) : (
        <Typography translatable capitalize size={15}>
          You must only checkout after your meeting has ended.
        </Typography>
      )}
      {stage === 'asking' ? (
        <ButtonRow>
          <Button uppercase={false} onPress={closeModal}>
            Cancel
          </Button>
          <CheckoutButton
            accountId={accountId}
            buttonType="contained"
            onCheckoutSuccess={onCheckoutSuccess}
          />
        </ButtonRow>
      ) : (
        <ButtonRow>
          <Button mode="contained" uppercase={false} onPress={closeModal}>
            Done
          </Button>
        </ButtonRow>
      )}
    </DialogCard>
  );
}
