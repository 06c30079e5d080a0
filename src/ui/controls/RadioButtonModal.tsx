import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { Pressable, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { ClosableTitle } from './ClosableTitle';
import { CustomModal } from './CustomModal';
import { Popover } from './Popover';
import { RadioButton } from './RadioButton';

/** Label and tooltip are translation keys. */
interface RadioOption<Value> {
  label: string;
  value: Value;
  tooltip?: string;
}

interface RadioButtonModalProps<Value> {
  visible: boolean;
  setVisible: (visible: false) => void;
  /** Shown as given. */
  title?: string;
  options?: readonly RadioOption<Value>[];
  value: NoInfer<Value> | undefined;
  onSelectOption: (value: Value) => void;
}

/** A sheet with one choice among a few. A choice counts at once, and the sheet stays open. */
export function RadioButtonModal<Value extends string | number>({
  visible,
  setVisible,
  title = '',
  options = [],
  value,
  onSelectOption,
}: RadioButtonModalProps<Value>) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const { bottom } = useSafeAreaInsets();
  const styles = useStyles();
  const close = () => setVisible(false);

  return (
    <CustomModal isVisible={visible} animation="slide" onBackdropPress={close} onBackButtonPress={close}>
      <View style={[styles.sheet, { paddingBottom: bottom }]}>
        <ClosableTitle title={title} onClose={close} style={styles.title} />
        <ScrollView>
          {options.map((option) => (
            <View key={option.value} style={styles.row}>
              <Pressable
                role="radio"
                aria-checked={option.value === value}
                onPress={() => onSelectOption(option.value)}
                style={styles.choice}
              >
                <RadioButton checked={option.value === value} />
                <Typography translatable startCase size={16}>
                  {option.label}
                </Typography>
              </Pressable>
              {option.tooltip ? (
                <Popover
                  label={t(option.tooltip)}
                  anchor={<MaterialCommunityIcons name="information" size={16} color={colors.primary} />}
                >
                  <Typography translate color="background" style={styles.tooltip}>
                    {option.tooltip}
                  </Typography>
                </Popover>
              ) : null}
            </View>
          ))}
        </ScrollView>
      </View>
    </CustomModal>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  sheet: {
    minHeight: 250,
    maxHeight: '80%',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: colors.background,
  },
  title: { marginTop: 12, marginRight: 10, marginBottom: 4, marginLeft: 20 },
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: 22 },
  choice: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 52,
    paddingHorizontal: 20,
  },
  tooltip: { margin: 4 },
}));
