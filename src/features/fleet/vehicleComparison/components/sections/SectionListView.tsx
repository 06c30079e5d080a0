import { useComparisonTerritory } from '@/core/access/vehicleComparison';
import { SECTION_HEADER_LIST, VOZ_SECTION_HEADER_LIST } from '@/features/fleet/vehicleComparison/sections';
import { SectionView } from './SectionView';

interface Props {
  /** Titles of the sections that are open. */
  expanded: readonly string[];
  onToggle: (title: string) => void;
  onTryAgain: () => void;
}

/** The body of the comparison. It scrolls with its screen, and a closed section draws none of its rows. */
export function SectionListView({ expanded, onToggle, onTryAgain }: Props) {
  const { isParentRudvalen } = useComparisonTerritory();
  return (isParentRudvalen ? SECTION_HEADER_LIST : VOZ_SECTION_HEADER_LIST).map((section) => (
    <SectionView
      key={section.title}
      section={section}
      isExpanded={expanded.includes(section.title)}
      onToggle={() => onToggle(section.title)}
      onTryAgain={onTryAgain}
    />
  ));
}
