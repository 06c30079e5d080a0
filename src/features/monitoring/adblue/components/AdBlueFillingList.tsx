import { useStateAtPath } from '@/core/store/useStateAtPath';
import { EmptyText } from '@/features/monitoring/fuel/components/EmptyText';
import { Section } from '@/features/monitoring/fuel/components/Section';
import { getText, listEvents } from '@/features/monitoring/fuel/listEvents';
import { useTranslation } from '@/i18n';
import { ExpandableList } from '@/ui/lists/ExpandableList';
import { AlertCard } from './AlertCard';

export function AdBlueFillingList({ type }: { type: 'def_bhara' | 'def_chori' }) {
  const { t } = useTranslation();
  const events = listEvents(useStateAtPath('adblue.adblueInfo.result.alerts.logs'), type);
  return (
    <Section title={type === 'def_bhara' ? 'fillings' : 'thefts'}>
      {events.length === 0 && <EmptyText text={getText(type)} />}
      <ExpandableList
        data={events}
        renderItem={({ item }) => <AlertCard data={item} />}
        customExpandedButtonText={t('show_all_alerts', { alertCount: events.length })}
      />
    </Section>
  );
}
