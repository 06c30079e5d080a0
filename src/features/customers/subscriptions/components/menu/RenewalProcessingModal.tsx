/*
 * A dialog that tells the user a renewal is already under way and offers a call to support. It
 * keeps no state of its own: the caller owns `visible` and is asked to change it through
 * `setVisible`. The message is the constant that the strip's banner shows too, so both places say
 * the same.
 */
import { StyleSheet, View } from 'react-native';
import { CustomerSupportCallButton } from '@/features/shared/support/components/SupportLinks';
import { Button } from '@/ui/controls/Button';
import { CustomModal } from '@/ui/controls/CustomModal';
import { StatusAnimation } from '@/ui/media/StatusAnimation';
import { Typography } from '@/ui/text/Typography';
import { NoticeCard } from '../NoticeCard';
import { RENEWAL_PROCESSING_TEXT } from '../strip/RenewalProcessingBanner';

interface Props {
  visible: boolean;
  setVisible: (isVisible: boolean) => void;
}

/** Stands in for a second renewal while the first is still being processed. */
export function RenewalProcessingModal({ visible, setVisible }: Props) {
  // The backdrop and OK both come through here; the dialog stays up until the caller passes
  // `visible` as false.
  const close = () => setVisible(false);
  return (
    <CustomModal isVisible={visible} animation="fade" onBackdropPress={close}>
      <NoticeCard>
        <Typography semiBold toUpper size={20} color="major">
          Renewal Processing
        </Typography>
        <View style={styles.picture}>
          <StatusAnimation status="pending" size={180} loop />
        </View>
        <Typography size={15} style={styles.text}>
          {RENEWAL_PROCESSING_TEXT}
        </Typography>
        <Button mode="contained" style={styles.button} onPress={close}>
          OK
        </Button>
        <CustomerSupportCallButton />
      </NoticeCard>
    </CustomModal>
  );
}

/**
 * The picture takes 100 by 100 of the layout, plus 20 above and below, though the animation in it
 * is given size 180; changing one number doesn't change the other.
 */
const styles = StyleSheet.create({
  picture: { width: 100, height: 100, marginVertical: 20, alignItems: 'center', justifyContent: 'center' },
  text: { textAlign: 'center' },
  button: { width: 112, marginTop: 10 },
});
