import { Fragment, type ReactNode, useState } from 'react';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { useShownDrawerRoute } from '@/core/navigation/shownDrawerRoute';
import { guardScreen } from '../guardScreen';

interface Props {
  route: { name: string };
  children: ReactNode;
}

/** Begins a screen anew at its first visit in another account: chips, forms and lists were of the one before. */
export function AccountLayout({ route, children }: Props) {
  const accountId = useCurrentAccountIdInConfig();
  const isShown = useShownDrawerRoute() === route.name;
  const [openedFor, setOpenedFor] = useState(accountId);
  if (isShown && openedFor !== accountId) setOpenedFor(accountId);
  if (openedFor !== accountId) return null;
  return <Fragment key={openedFor}>{guardScreen({ route, children })}</Fragment>;
}
