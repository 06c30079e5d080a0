import { useState } from 'react';
import { Pressable, ScrollView, View } from 'react-native';
import { IconButton } from 'react-native-paper';
import { TextLink } from '@/features/customers/payments/components/TextLink';
import { openLink } from '@/features/customers/payments/openLink';
import type { TaxInvoice } from '@/features/customers/payments/types';
import { useTranslation } from '@/i18n';
import { CustomModal } from '@/ui/controls/CustomModal';
import { Title } from '@/ui/controls/Title';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

/** Counts a payment's further invoices, and opens the list of all. */
export function InvoiceLinks({ invoices }: { invoices: TaxInvoice[] }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const [isOpen, setOpen] = useState(false);
  if (invoices.length < 2) return null;
  const close = () => setOpen(false);
  return (
    <>
      <Pressable role="button" hitSlop={10} style={styles.chip} onPress={() => setOpen(true)}>
        <Typography semiBold size={12} color="background">{`+${invoices.length - 1}`}</Typography>
      </Pressable>
      <CustomModal
        isVisible={isOpen}
        animation="fade"
        backdropOpacity={0.2}
        onBackdropPress={close}
        onBackButtonPress={close}
      >
        <View style={styles.popover}>
          <View style={styles.row}>
            <Title style={styles.title}>{t('Payment invoices')}</Title>
            <IconButton icon="close" accessibilityLabel={t('close')} style={styles.close} onPress={close} />
          </View>
          <ScrollView>
            {invoices.map(({ invoice_number, invoice_url }) => (
              <View key={`${invoice_number} ${invoice_url}`} style={styles.row}>
                <Typography size={15}>{invoice_number}</Typography>
                <TextLink size={15} text={t('Download')} onPress={() => openLink(invoice_url)} />
              </View>
            ))}
          </ScrollView>
        </View>
      </CustomModal>
    </>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  chip: {
    minWidth: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: colors.primary,
  },
  popover: {
    alignSelf: 'center',
    flexShrink: 1,
    width: 300,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 10,
    backgroundColor: colors.background,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.15)',
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 40 },
  title: { marginBottom: 0 },
  close: { margin: 0, marginRight: -10 },
}));
