/*
 * Lays out one page of a bottom sheet: a bar with a back button, and below it a scroll view that
 * holds the children. It keeps no state of its own, and leaves to onBack what going back means.
 * The scroll view is the sheet library's, because a plain one would not share its drag gestures
 * with the sheet.
 */
import { BottomSheetScrollView, type BottomSheetScrollViewMethods } from '@gorhom/bottom-sheet';
import type { ReactNode, Ref } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { AppBar } from '@/ui/controls/AppBar';
import { BarButton } from '@/ui/controls/BarButton';

export interface SheetPageProps {
  /** Shown as given. */
  title: string;
  /**
   * Gives the caller a handle on the scroll view, to scroll the cards from outside.
   */
  listRef?: Ref<BottomSheetScrollViewMethods>;
  children: ReactNode;
}

/** Cards under a bar. The bar doesn't scroll: a lowered sheet must still show its way back. */
export function SheetPage({ title, listRef, onBack, children }: SheetPageProps & { onBack: () => void }) {
  const { t } = useTranslation();
  return (
    <>
      <AppBar
        title={title}
        start={<BarButton icon="arrow-left" label={`${t('close')} ${title}`} onPress={onBack} />}
        style={styles.bar}
      />
      <BottomSheetScrollView ref={listRef} contentContainerStyle={styles.list}>
        {children}
      </BottomSheetScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  bar: { minHeight: 48, marginTop: -8, borderBottomWidth: 0, backgroundColor: 'transparent' },
  list: { gap: 15, paddingHorizontal: 15, paddingBottom: 24 },
});
