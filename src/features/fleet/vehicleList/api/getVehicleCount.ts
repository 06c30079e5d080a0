import { fetchDashboardData } from '@/features/services/dashboardQuery/fetchDashboardData';

const getCountQuery = (accountId: string) => ({
  filter: [{ 'vehicle.accounts_with_access': [accountId] }],
  select: { 'vehicle.id': { as: 'c', count: true } },
});

/** How many vehicles an account can see. */
export async function getVehicleCount(accountId: string, signal?: AbortSignal): Promise<number> {
  const answer = await fetchDashboardData<{ c?: number | string }>({
    body: getCountQuery(accountId),
    signal,
  });
  return Number(answer?.result?.output?.[0]?.c) || 0;
}
