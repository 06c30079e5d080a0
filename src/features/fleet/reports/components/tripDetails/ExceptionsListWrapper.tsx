import { View } from 'react-native';
import type { HubReportRow } from '@/features/data/vehicle/types/reports';
import { Title } from '@/ui/controls/Title';
import { HubExceptionsList } from '../exceptions/HubExceptionsList';
import { ReportCard } from '../ReportCard';

export const ExceptionsListWrapper = ({ data }: { data: HubReportRow }) => (
  <ReportCard>
    <View>
      <Title translate>exceptions</Title>
      <HubExceptionsList
        vehicleId={data.vehicle_id}
        specId={data.spec_id}
        plate={data.vehicle_plate}
        startTime={data.start_time}
        endTime={data.end_time}
      />
    </View>
  </ReportCard>
);
