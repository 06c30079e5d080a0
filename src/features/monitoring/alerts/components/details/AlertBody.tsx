/*
 * Lays out the scrolling body of an alert, with a heading and an optional vehicle line above
 * whatever content the caller passes as children. It fetches nothing and holds no state, so all
 * texts come ready from the caller, apart from the title, which is translated here.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Title } from '@/ui/controls/Title';
import { Plate } from '@/ui/text/Plate';
import { Typography } from '@/ui/text/Typography';

interface AlertBodyProps {
  /** A translation key, in any case. */
  title: string;
  /**
   * Shown as it comes; an empty text leaves it out just as undefined does.
   */
  time?: string;
  /** Leaves the line of the vehicle out when absent. */
  vehicle?: { accountName?: string | null; plate?: string | null; makeAndModel?: string; icon: ReactNode };
  children: ReactNode;
}

/** What the bodies of all alerts begin with: what, when, whose and which vehicle. */
export function AlertBody({ title, time, vehicle, children }: AlertBodyProps) {
  // Optional texts use a ternary with null rather than &&. An empty string would otherwise be
  // rendered as such, and React Native doesn't accept bare text inside a View.
  return (
    <ScrollView testID="alert-body" style={styles.fill} contentContainerStyle={styles.content}>
      <View style={styles.heading}>
        <Title translate numberOfLines={2} style={styles.title}>
          {title.toLowerCase()}
        </Title>
        {time ? (
          <Typography size={13} color="muted_text">
            {time}
          </Typography>
        ) : null}
      </View>
      {vehicle && (
        <View style={styles.vehicle}>
          <View style={styles.fill}>
            {vehicle.accountName ? (
              <Typography size={13} color="muted_text">
                {vehicle.accountName}
              </Typography>
            ) : null}
            <Plate plate={vehicle.plate} />
            {vehicle.makeAndModel ? (
              <Typography size={13} color="muted_text">
                {vehicle.makeAndModel}
              </Typography>
            ) : null}
          </View>
          {vehicle.icon}
        </View>
      )}
      {children}
    </ScrollView>
  );
}

/**
 * The title and the vehicle's texts take up the free width, which pushes the time and the icon to
 * the right edge.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { gap: 16, padding: 16 },
  heading: { flexDirection: 'row', alignItems: 'baseline', gap: 12 },
  title: { flex: 1, marginBottom: 0 },
  vehicle: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
