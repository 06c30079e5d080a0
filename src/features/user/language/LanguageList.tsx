/*
 * Shows the offered languages as a group of radio rows and carries out a choice. The chosen
 * language itself is kept by the parent, which passes it in with its setter and a way to close the
 * sheet. A press loads the texts, stores the code, updates the parent, switches i18n and closes,
 * in that order.
 */
import { Image } from 'expo-image';
import { ScrollView, View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { appStorage } from '@/core/storage/appStorage';
import { STORAGE_KEYS } from '@/core/storage/storageKeys';
import i18n, { useTranslation } from '@/i18n';
import { loadTable } from '@/i18n/languages';
import { ClosableTitle } from '@/ui/controls/ClosableTitle';
import { RadioButton } from '@/ui/controls/RadioButton';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { LANGUAGES_LIST, type OfferedLanguage } from './languagesList';

interface LanguageListProps {
  /**
   * Decides which row is checked; the list keeps no selection of its own.
   */
  currentLanguage: OfferedLanguage;
  setLanguage: (language: OfferedLanguage) => void;
  hideModal: () => void;
}

export function LanguageList({ currentLanguage, setLanguage, hideModal }: LanguageListProps) {
  const { t } = useTranslation();
  const styles = useStyles();

  /** A choice whose texts can't be fetched, or that the next start would forget, isn't made at all. */
  const choose = async (language: OfferedLanguage) => {
    // The two steps most likely to fail come first. If either rejects, the lines below don't run,
    // so the button, the app's language and the open sheet stay as they were.
    await loadTable(language.code);
    await appStorage.setItem(STORAGE_KEYS.LANGUAGE, language.code);
    setLanguage(language);
    // Runs after the texts are loaded, so the switch finds them in place.
    await i18n.changeLanguage(language.code);
    hideModal();
  };

  return (
    <View style={styles.panel}>
      <ClosableTitle title={t('app language')} onClose={hideModal} style={styles.title} />
      <ScrollView accessibilityRole="radiogroup">
        {LANGUAGES_LIST.map((language) => {
          // Compared by code, which is unique in the list. Two rows share the Canadian flag, so
          // the picture wouldn't tell them apart.
          const isCurrent = language.code === currentLanguage.code;
          return (
            <TouchableRipple
              key={language.code}
              accessibilityRole="radio"
              aria-checked={isCurrent}
              onPress={() => {
                // A failure shows by the sheet, which stays open.
                choose(language).catch(() => {});
              }}
            >
              <View style={styles.row}>
                <RadioButton checked={isCurrent} />
                <Image source={language.imageSrc} style={styles.flag} />
                <Typography size={16}>{language.name}</Typography>
              </View>
            </TouchableRipple>
          );
        })}
      </ScrollView>
    </View>
  );
}

/**
 * The panel's height is fixed, so rows that don't fit are reached by scrolling.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  panel: { height: 300 },
  title: { marginVertical: 4, marginRight: 6, marginLeft: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 16, paddingVertical: 10 },
  flag: { width: 32, height: 24, borderWidth: 0.5, borderColor: colors.border_color },
}));
