/*
 * Shows the PDF at the given address in a modal under a header with a back arrow. The parent
 * decides whether it is visible, and the arrow is the one control here that calls `onClose`, as
 * the modal's own request to close does nothing.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { Modal } from '@/platform/modal';
import { PdfView } from '@/platform/pdf';
import { Typography } from '@/ui/text/Typography';

interface Props {
  visible: boolean;
  /**
   * May be empty: a line of text then takes the viewer's place, so `PdfView` is never mounted
   * without an address.
   */
  url: string;
  onClose: () => void;
}

/** The document behind a banner's link, over the whole screen. */
export function DetailModal({ visible, url, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <Modal visible={visible} animationType="fade" onRequestClose={() => {}}>
      <SafeAreaView style={styles.page}>
        <View style={styles.header}>
          <Pressable accessibilityRole="button" accessibilityLabel={t('back')} hitSlop={8} onPress={onClose}>
            <MaterialCommunityIcons name="arrow-left" size={30} />
          </Pressable>
          <Typography semiBold toTitleCase size={20}>
            Details page
          </Typography>
        </View>
        {url ? (
          <PdfView url={url} />
        ) : (
          <View style={styles.empty}>
            <Typography toTitleCase>No URL available</Typography>
          </View>
        )}
      </SafeAreaView>
    </Modal>
  );
}

/**
 * `empty` fills what the header leaves of the page, which puts its text in the middle of that
 * space.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 12 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
