import Ionicons from '@expo/vector-icons/Ionicons';
import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetModal,
  BottomSheetModalProvider,
} from '@gorhom/bottom-sheet';
import {
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  Keyboard,
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { Portal } from 'react-native-paper';
import { useBlurHandler } from '@/core/navigation/useBlurHandler';
import { onBackButton } from '@/platform/backButton';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { type SelectItem, SelectSheet } from './SelectSheet';
import { shieldFromSecondTap } from './secondTap';

export interface SearchableSelectRef {
  /** Shows the placeholder again. */
  resetValue: () => void;
}

interface SearchableSelectProps<Item extends SelectItem> {
  items?: readonly Item[];
  /** Text of the field; it follows each change of this property, but a change to nothing leaves it. */
  value?: string | null;
  placeholder?: string;
  /** Heads the sheet, together with a close button. */
  title?: string;
  searchable?: boolean;
  searchablePlaceholder?: string;
  /** For callers that search themselves and pass the found items. */
  onSearch?: (text: string) => void;
  /** Filters the given items by the search text. */
  autoFilter?: boolean;
  loading?: boolean;
  /** Given after a failed search only, whose items are those of the one before. */
  onTryAgain?: () => void;
  disabled?: boolean;
  onChangeItem?: (item: Item) => void;
  onOpenDropdown?: () => void;
  /** Not called when the sheet is closed by a tap beside it. */
  onCloseModal?: () => void;
  LeftComponent?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  ref?: Ref<SearchableSelectRef>;
}

/** Parts of the screen's height, without and with a keyboard. */
const LOW = 0.6;
const HIGH = 0.9;
const SNAP_POINTS = [LOW, HIGH].map((part) => `${part * 100}%`);

const Backdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop {...props} appearsOnIndex={0} disappearsOnIndex={-1} />
);

/** Has a sheet rise above the keyboard, and the phone's back key close it. A tap beside it isn't told to `onClose`. */
function useSheet(onClose: () => void) {
  const ref = useRef<BottomSheetModal>(null);
  /** From the press that opens the sheet until it has gone. */
  const [isPresented, setPresented] = useState(false);
  /** From the moment at which the sheet has come to rest. */
  const [isOpen, setOpen] = useState(false);
  const [keyboardHeight, setKeyboardHeight] = useState(0);
  const { height } = useWindowDimensions();

  // The second tap of a double tap must not hit the rising sheet. When `isOpen` changes, it is too late to shield it.
  const open = () => {
    shieldFromSecondTap();
    Keyboard.dismiss();
    setKeyboardHeight(0);
    setPresented(true);
    ref.current?.present();
  };
  const close = () => {
    shieldFromSecondTap();
    onClose();
    ref.current?.dismiss();
  };
  /** The library can't turn a sheet around that still rises. */
  const closeByButton = useEffectEvent(() => {
    if (isOpen) close();
  });

  useEffect(() => {
    if (!isOpen) return;
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => {
        setKeyboardHeight(endCoordinates.height);
        ref.current?.snapToIndex(1);
      }),
      Keyboard.addListener('keyboardDidHide', () => {
        setKeyboardHeight(0);
        ref.current?.snapToIndex(0);
      }),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [isOpen]);

  // The back key belongs to the sheet as soon as it rises: otherwise it would leave the screen underneath.
  useEffect(() => (isPresented ? onBackButton(() => closeByButton()) : undefined), [isPresented]);
  // The sheet stands above the whole app, so also above what a tapped push opens.
  useBlurHandler(close, isPresented);

  return {
    open,
    close,
    visibleHeight: keyboardHeight > 0 ? height * HIGH - keyboardHeight : height * LOW,
    binding: {
      ref,
      onChange: (index: number) => setOpen(index >= 0),
      onDismiss: () => setPresented(false),
    },
  };
}

/** A field that shows one of many items and opens a sheet to choose another. */
export function SearchableSelect<Item extends SelectItem>({
  items = [],
  value,
  placeholder,
  title,
  searchable = false,
  searchablePlaceholder,
  onSearch,
  autoFilter = false,
  loading = false,
  onTryAgain,
  disabled = false,
  onChangeItem,
  onOpenDropdown,
  onCloseModal,
  LeftComponent,
  containerStyle,
  textStyle,
  ref,
}: SearchableSelectProps<Item>) {
  const styles = useStyles(disabled);
  const [search, setSearch] = useState('');
  const [shown, setShown] = useState(value);
  const [lastValue, setLastValue] = useState(value);
  if (value !== lastValue) {
    setLastValue(value);
    if (typeof value === 'string') setShown(value);
  }

  useImperativeHandle(ref, () => ({ resetValue: () => setShown(undefined) }), []);

  const sheet = useSheet(() => {
    setSearch('');
    onCloseModal?.();
  });
  const open = () => {
    onOpenDropdown?.();
    sheet.open();
  };

  return (
    <>
      <TouchableOpacity
        accessibilityRole="combobox"
        accessibilityLabel={title || placeholder}
        aria-valuetext={shown || undefined}
        disabled={disabled}
        hitSlop={2}
        onPress={open}
        style={[styles.field, containerStyle]}
      >
        {LeftComponent}
        <Typography
          numberOfLines={1}
          style={[styles.text, !shown && !disabled && styles.placeholder, textStyle]}
        >
          {shown || placeholder}
        </Typography>
        <Ionicons name="chevron-down" size={20} style={styles.chevron} />
      </TouchableOpacity>
      {/* The library's own host would have to stand above the whole app, which would load it to start. */}
      <Portal>
        <BottomSheetModalProvider>
          <BottomSheetModal
            {...sheet.binding}
            snapPoints={SNAP_POINTS}
            enableDynamicSizing={false}
            accessible={false}
            enablePanDownToClose={false}
            enableContentPanningGesture={false}
            enableHandlePanningGesture={false}
            handleComponent={null}
            backdropComponent={Backdrop}
          >
            <SelectSheet
              items={autoFilter ? findItems(items, search) : items}
              maxHeight={sheet.visibleHeight}
              title={title}
              search={searchable ? search : undefined}
              searchPlaceholder={searchablePlaceholder}
              loading={loading}
              onTryAgain={onTryAgain}
              onSearch={(text) => {
                setSearch(text);
                onSearch?.(text);
              }}
              onSelect={(item) => {
                onChangeItem?.(item);
                setShown(item.label);
                sheet.close();
              }}
              onClose={sheet.close}
            />
          </BottomSheetModal>
        </BottomSheetModalProvider>
      </Portal>
    </>
  );
}

const withoutBlanks = (text: string) => text.toLowerCase().replaceAll(' ', '');

function findItems<Item extends SelectItem>(items: readonly Item[], search: string): readonly Item[] {
  const needle = withoutBlanks(search);
  return items.filter(({ label }) => withoutBlanks(label).includes(needle));
}

const useStyles = makeThemedStyles(({ colors }) => ({
  field: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 15,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colors.disabled,
    backgroundColor: colors.background,
  },
  text: { flexShrink: 1, color: (disabled: boolean) => (disabled ? colors.disabled : colors.text) },
  placeholder: { color: colors.muted_text },
  chevron: { color: (disabled: boolean) => (disabled ? colors.disabled : 'grey') },
}));
