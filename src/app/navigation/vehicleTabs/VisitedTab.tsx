import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { TabPage } from '@/ui/controls/TabPage';

/** Keyed by the visit: a tab mounts when it first comes to the front, and its state, timers and faults end with the visit. */
export function VisitedTab({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  const [isVisited, setVisited] = useState(isFocused);
  if (isFocused && !isVisited) setVisited(true);
  return isVisited ? <TabPage>{children}</TabPage> : null;
}
