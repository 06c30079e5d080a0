import { Fragment, type ReactNode } from 'react';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { useShownDrawerRoute } from '@/core/navigation/shownDrawerRoute';
import { guardScreen } from '../guardScreen';

interface Props {
  route: { name: string };
  children: ReactNode;
}

/** Drops a screen when the drawer shows another one, or a push changes the account under it. */
export function AfreshLayout({ route, children }: Props) {
  const accountId = useCurrentAccountIdInConfig();
  if (useShownDrawerRoute() !== route.name) return null;
  return <Fragment key={accountId}>{guardScreen({ route, children })}</Fragment>;
}
