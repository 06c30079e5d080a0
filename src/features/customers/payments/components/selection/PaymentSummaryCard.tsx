/*
 * Draws the bar at the bottom of the screen with the number of selected items, the total and the
 * invoice button, and a popover that breaks the total down. Bar and popover each read the
 * selection from the store and pass its summary through the same preview function, so their
 * figures agree. While the list loads, a placeholder of the same shape stands in for the bar.
 * Whether the popover is open is local state, and losing focus closes it.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { RaiseInvoiceButton } from '@/features/customers/payments/components/RaiseInvoiceButton';
import { useSelectedIds } from '@/features/customers/payments/hooks/selection';
import { getPreview } from '@/features/customers/payments/renewal/costPreview';
import { TaxInfoText } from '@/features/customers/subscriptions/components/TaxInfoText';
import { useTarget } from '@/features/customers/subscriptions/hooks/useTarget';
import { CustomModal } from '@/ui/controls/CustomModal';
import { Placeholder } from '@/ui/placeholders/Placeholder';
import { PlaceholderLine } from '@/ui/placeholders/PlaceholderLine';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

export function PaymentSummaryCard() {
  const { colors } = useAppTheme();
  const styles = useStyles();
  const { noun } = useTarget();
  const { planSummary } = useSelectedIds();
  const isLoading = useStateAtPath('vehicleSelect.loading');
  const isFocused = useIsFocused();
  const [isOpen, setOpen] = useState(false);
  // Closes the popover during render once the screen loses focus, so it neither hangs over the
  // next screen nor reappears on return. React renders again at once with the new state; the check
  // of isOpen is what keeps this from looping.
  if (isOpen && !isFocused) setOpen(false);
  const close = () => setOpen(false);

  // Stays below the hooks, which must run in the same order on each render. The component remains
  // mounted while loading, so isOpen survives: a popover that was open comes back when loading
  // ends, provided the screen kept its focus.
  if (isLoading) return <SummaryLoadingPlaceholder />;
  // The label and icon that open the popover are small, so hitSlop widens their touch area by 14
  // on each side. The backdrop is fully transparent, yet a press on it still closes the popover.
  return (
    <View testID="payment-summary" style={styles.bar}>
      <View style={styles.rows}>
        <View style={styles.row}>
          <Typography color="background" style={styles.title}>{`Selected ${noun}s`}</Typography>
          <Typography semiBold size={17} color="background">
            {planSummary.selectedCount}
          </Typography>
        </View>
        <View style={styles.row}>
          <Typography color="background" style={styles.title}>
            Total Amount
          </Typography>
          <View>
            <Typography semiBold size={17} color="background">
              {getPreview(planSummary).total}
            </Typography>
            <Pressable
              role="button"
              aria-label="Amount details"
              hitSlop={14}
              style={styles.info}
              onPress={() => setOpen(true)}
            >
              <Typography size={11} color="background">
                (incl. GST)
              </Typography>
              <MaterialCommunityIcons name="information-outline" size={16} color={colors.background} />
            </Pressable>
          </View>
        </View>
      </View>
      <RaiseInvoiceButton />
      <CustomModal
        isVisible={isOpen}
        animation="slide"
        backdropOpacity={0}
        onBackdropPress={close}
        onBackButtonPress={close}
      >
        <AmountSummary />
      </CustomModal>
    </View>
  );
}

function AmountSummary() {
  const styles = useStyles();
  const { planSummary } = useSelectedIds();
  // One preview gives all four figures, so they belong to the same selection. With 3 items
  // selected, the muted text after the subtotal shows the value of each, then "* 3".
  const { subtotal, each, tax, total } = getPreview(planSummary);
  return (
    <View testID="amount-summary" style={styles.popover}>
      <Typography semiBold>Subscription Amount</Typography>
      <Typography>
        {`${subtotal}  `}
        <Typography color="muted_text">{`(${each} * ${planSummary.selectedCount})`}</Typography>
      </Typography>
      <Typography semiBold style={styles.nextBlock}>
        GST Amount
      </Typography>
      <Typography>
        {`${tax}  `}
        <Typography color="muted_text">
          (<TaxInfoText />)
        </Typography>
      </Typography>
      <View style={styles.divider} />
      <Typography semiBold>Total Amount</Typography>
      <Typography>{total}</Typography>
    </View>
  );
}

function SummaryLoadingPlaceholder() {
  const styles = useStyles();
  // One element is used twice, for the count row and the amount row. React elements are immutable,
  // so sharing it is fine.
  const row = (
    <View style={styles.row}>
      <PlaceholderLine width={96} height={16} style={styles.translucent} />
      <PlaceholderLine width={56} height={16} style={styles.translucent} />
    </View>
  );
  // Uses the real bar's style, so position, colour and minimum height stay the same when the
  // figures replace the shapes.
  return (
    <View style={styles.bar}>
      <Placeholder style={styles.shapes}>
        {row}
        {row}
      </Placeholder>
      <PlaceholderLine width={100} height={44} style={styles.translucent} />
    </View>
  );
}

/**
 * Shared by the bar's minimum height and the popover's bottom margin, which is 88 + 10 = 98.
 * Measured from the same bottom edge, that leaves a gap of 10 above the bar; content that makes
 * the bar taller than 88 eats into it.
 */
const BAR_HEIGHT = 88;

/**
 * The bar is positioned absolutely and takes no room in the layout, so a list behind it needs its
 * own space at the end. The fixed title width lines up the figures of the two rows.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    minHeight: BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
    backgroundColor: colors.primary,
  },
  rows: { flex: 1, gap: 4 },
  shapes: { flex: 1, gap: 14 },
  row: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
  title: { width: 110 },
  info: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  translucent: { backgroundColor: 'rgba(255, 255, 255, 0.3)' },
  popover: {
    alignSelf: 'center',
    minWidth: 240,
    gap: 2,
    marginBottom: BAR_HEIGHT + 10,
    padding: 16,
    borderRadius: 10,
    backgroundColor: colors.background,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.25)',
  },
  nextBlock: { marginTop: 8 },
  divider: { height: 1, marginVertical: 8, backgroundColor: colors.border },
}));
