import { Children, type ReactNode, useRef, useState } from 'react';
import {
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { IconButton } from 'react-native-paper';
import { useTranslation } from '@/i18n';
import { useAppTheme } from '@/ui/theme/useAppTheme';

interface SwiperProps {
  /** One page each. */
  children: ReactNode;
  /** The least; a higher page makes the swiper grow. */
  height: number;
  style?: StyleProp<ViewStyle>;
}

/** More dots than these would run off a phone. */
const MOST_DOTS = 20;

/** Pages side by side, turned by a finger or by two buttons; the last one is the end. */
export function Swiper({ children, height, style }: SwiperProps) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const scrollRef = useRef<ScrollViewInstance>(null);
  const [width, setWidth] = useState(0);
  const [reached, setReached] = useState(0);
  const pages = Children.toArray(children);
  const page = Math.min(reached, pages.length - 1);
  const turnTo = (next: number) => scrollRef.current?.scrollTo({ x: next * width });
  const dotCount = pages.length > 1 && pages.length <= MOST_DOTS ? pages.length : 0;

  return (
    <View style={style} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <ScrollView
        ref={scrollRef}
        horizontal
        pagingEnabled
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) =>
          setReached(Math.max(0, Math.round(nativeEvent.contentOffset.x / (width || 1))))
        }
        contentContainerStyle={{ minHeight: height }}
      >
        {width > 0 &&
          pages.map((content, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place
            <View key={index} aria-hidden={index !== page} style={[styles.page, { width }]}>
              {content}
            </View>
          ))}
      </ScrollView>
      {page > 0 && (
        <IconButton
          icon="chevron-left"
          size={30}
          iconColor={colors.primary}
          accessibilityLabel={t('previous')}
          style={[styles.button, styles.left]}
          onPress={() => turnTo(page - 1)}
        />
      )}
      {page < pages.length - 1 && (
        <IconButton
          icon="chevron-right"
          size={30}
          iconColor={colors.primary}
          accessibilityLabel={t('next')}
          style={[styles.button, styles.right]}
          onPress={() => turnTo(page + 1)}
        />
      )}
      <View style={styles.dots}>
        {Array.from({ length: dotCount }, (_, place) => place).map((place) => (
          <View
            key={place}
            style={[styles.dot, { backgroundColor: place === page ? colors.primary : colors.border }]}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 20 },
  button: { position: 'absolute', top: '50%', margin: 0, marginTop: -23 },
  left: { left: 0 },
  right: { right: 0 },
  dots: {
    position: 'absolute',
    bottom: 5,
    alignSelf: 'center',
    flexDirection: 'row',
    gap: 6,
    pointerEvents: 'none',
  },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
