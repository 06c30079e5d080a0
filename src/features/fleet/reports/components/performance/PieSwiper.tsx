import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { PerformanceFilters } from '@/features/fleet/reports/types';
import { Widget } from '@/features/shared/widgets/components/Widget';
import { Swiper } from '@/ui/charts/Swiper';
import { WidgetContainer } from '@/ui/controls/WidgetContainer';
import type { PieWidget } from './widgets';

interface PieSwiperProps {
  pies: readonly PieWidget[];
  filters: PerformanceFilters;
  /** One more page, behind the pies. */
  children?: ReactNode;
}

export const PieSwiper = ({ pies, filters, children }: PieSwiperProps) => (
  <WidgetContainer containerStyle={styles.frame}>
    <Swiper height={350}>
      {pies.map((pie) => (
        <Widget key={pie.widgetId} config={pie} filters={filters} />
      ))}
      {children}
    </Swiper>
  </WidgetContainer>
);

// Less padding than usual: each pie has its own.
const styles = StyleSheet.create({ frame: { padding: 5 } });
