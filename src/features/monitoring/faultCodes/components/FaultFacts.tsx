/*
 * Lists system, subsystem, FMI, SID flag and control unit of one fault as labelled facts. The
 * values come from a fault that has already been read into a `ShownFault`; just the name of the
 * control unit is looked up here.
 */
import { StyleSheet, View } from 'react-native';
import { Fact } from '@/features/monitoring/health/components/details/Fact';
import { useTranslation } from '@/i18n';
import { toUpperCase } from '@/i18n/letterCase';
import { withOneCapital } from '@/ui/text/textCase';
import { useMidDescription } from '../hooks/useMidDescription';
import { type ShownFault, showSystem } from '../readShownFault';

/** Where in the vehicle a fault lies, in the terms that a workshop asks for. */
export function FaultFacts({ fault }: { fault: ShownFault }) {
  const { t } = useTranslation();
  // Empty if the unit is unknown, and then the last fact is a dash. The number appears together
  // with a name, as in '11 (name)'.
  const unitName = useMidDescription(fault);
  const { info, isSid, mid } = fault;
  // The FMI falls back with `??`, because 0 is a valid FMI and must be shown; `||` would turn it
  // into a dash.
  return (
    <View style={styles.facts}>
      <Fact label={withOneCapital(t('system'))}>{showSystem(info.system) || '-'}</Fact>
      <Fact label={withOneCapital(t('subsystem'))}>{showSystem(info.subsystem) || '-'}</Fact>
      <View style={styles.row}>
        <Fact label={toUpperCase(t('fmi'))}>{info.fmi ?? '-'}</Fact>
        <Fact label={t('is_sid')}>{t(isSid ? 'yes' : 'no')}</Fact>
      </View>
      <Fact label={t('mid')}>{unitName ? `${mid} (${unitName})` : '-'}</Fact>
    </View>
  );
}

const styles = StyleSheet.create({
  facts: { gap: 4 },
  row: { flexDirection: 'row', gap: 15 },
});
