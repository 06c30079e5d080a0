/*
 * Shows pictures side by side in a paging scroll view, with a row of dots below. Scrolling works
 * out the page in view, and that number decides both which dot is coloured and which picture may
 * ask for its URL, so a page costs no request before it is reached. A picture keeps its URL in its
 * own state, so coming back to it doesn't ask again.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { useTokenInConfig } from '@/core/config/ConfigProvider';
import { useLookUp } from '@/core/shared/useLookUp';
import { getImageUrl } from '@/features/data/drivers/api/artefacts';
import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { useAppTheme } from '@/ui/theme/useAppTheme';

const OTHER_PAGE_COLOR = '#9ca3af';

/** Asks for its picture whenever it is the current page, until it has one. */
function SwiperImage({ reference, isCurrent }: { reference: string; isCurrent: boolean }) {
  const { colors } = useAppTheme();
  const [url, setUrl] = useState<string>();
  const [isBroken, setBroken] = useState(false);
  const [attempt, setAttempt] = useState(0);
  const isWanted = isCurrent && !url;
  // The attempt is part of the key, so that a retry differs from the request before it: "b|k 0"
  // becomes "b|k 1".
  const { isLoading } = useLookUp(isWanted ? `${reference} ${attempt}` : undefined, async (_, signal) =>
    setUrl(await getImageUrl(reference, 'any', signal)),
  );
  const tryAgain = () => {
    // While there is a URL the picture isn't wanted, so a new attempt would ask for nothing if the
    // broken one stayed.
    setUrl(undefined);
    setBroken(false);
    setAttempt(attempt + 1);
  };
  // Wanted but not loading means that the look-up ended without a URL.
  if (isBroken || (isWanted && !isLoading)) return <EmptyStateInfographic hasFailed onTryAgain={tryAgain} />;
  return url ? (
    <Image
      testID="alert-image"
      source={{ uri: url }}
      contentFit="contain"
      onError={() => setBroken(true)}
      style={styles.fill}
    />
  ) : (
    <ActivityIndicator size="large" color={colors.primary} style={styles.fill} />
  );
}

/** A camera's pictures, one a page. Each is named by a bucket, "|" and a key. */
export function ImageSwiper({ images }: { images: readonly string[] }) {
  const { colors } = useAppTheme();
  const isSignedIn = Boolean(useTokenInConfig());
  // Measured by onLayout and handed to the pages, which can't take their width from a scroll view
  // that grows with its content. Until then it is zero, and onScroll divides by 1 instead.
  const [size, setSize] = useState({ width: 0, height: 0 });
  // The nearest page: at a width of 400, an offset of 190 gives 0.475 and stays on page 0, while
  // 210 gives 0.525 and moves to page 1.
  const [page, setPage] = useState(0);
  // The names serve as React keys, which must be unique, so a repeated one is dropped.
  const references = [...new Set(images)];
  if (references.length === 0 || !isSignedIn) return <EmptyStateInfographic subtitle=" " />;

  return (
    <>
      <ScrollView
        testID="alert-images"
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        style={styles.fill}
        onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / (size.width || 1)))}
      >
        {references.map((reference, place) => (
          <View key={reference} style={size}>
            <SwiperImage reference={reference} isCurrent={place === page} />
          </View>
        ))}
      </ScrollView>
      <View style={styles.dots}>
        {references.map((reference, place) => (
          <View
            key={reference}
            style={[styles.dot, { backgroundColor: place === page ? colors.primary : OTHER_PAGE_COLOR }]}
          />
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  dots: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8, padding: 20 },
  dot: { width: 12, height: 12, borderRadius: 6 },
});
