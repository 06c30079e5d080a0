import { within } from '../state/cases/on';
import { setHubStoppageReportTime, setOdoReportTime } from './reportActions';

const onStoppages = within('hubStoppageReport');

const onOdometer = within('odoReport');

export const reportsCases = [
  onStoppages(setHubStoppageReportTime, (_, { time }) => ({ time })),
  onOdometer(setOdoReportTime, (_, { time }) => ({ time })),
];
