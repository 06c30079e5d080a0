import { endOfDay, startOfDay, subMonths } from 'date-fns';
import { ASSETS_URL } from '@/core/env/constants';
import { isAmericanApi } from '@/core/env/regions';

export const CHART_TYPES = { BAR: 'bar', SCATTER: 'scatter', BUBBLE: 'bubble' } as const;
export const ZOOM_TYPES = { PINCH: 'PINCH', DRAG: 'DRAG' } as const;

export const DRAG_ICON_LINK = `${ASSETS_URL}images/charts/drag-zoom.gif`;
export const PINCH_ICON_LINK = `${ASSETS_URL}images/charts/pinch-zoom.gif`;

export const CHART_CONTROLS_CONFIG = [
  {
    value: ZOOM_TYPES.DRAG,
    iconClass: 'icon-drag-selection',
    tooltipTitle: 'drag selection zoom on chart',
    tooltipBody: 'zoom_controls_drag_description',
    tooltipImg: DRAG_ICON_LINK,
  },
  {
    value: ZOOM_TYPES.PINCH,
    iconClass: 'icon-pinch-zoom',
    tooltipTitle: 'pinch zoom on chart',
    tooltipBody: [
      { title: 'touchpad', text: 'zoom_controls_pinch_touchpad_description' },
      { title: 'mouse', text: 'zoom_controls_pinch_mouse_description' },
    ],
    tooltipImg: PINCH_ICON_LINK,
  },
] as const;

/** Opacities, in two hexadecimal digits to follow a colour. */
export const BAR_LIGHTENING_CONFIG = {
  backgroundLightening: '80',
  borderLightening: 'B3',
  hoverBackgroundLightening: 'BF',
  hoverBorderLightening: 'FF',
} as const;

/** What the back end calls each class of soot burn. */
export const SOOT_BURN_TYPES_RESONSE_MAPPING = {
  high: 'HIGH',
  medium: 'MEDIUM',
  low: 'LOW',
  failed: 'FAILED',
  'N/A': 'NOT_AVAILABLE',
} as const;

export const SOOT_BURN_TYPES_MAPPING = {
  HIGH: 'High',
  MEDIUM: 'Medium',
  LOW: 'Low',
  FAILED: 'Failed',
  NOT_AVAILABLE: 'Not Available',
} as const;

export const BAR_LIGHTENING_CONFIG_BLACK_LIST = [
  SOOT_BURN_TYPES_MAPPING.FAILED.toUpperCase(),
  SOOT_BURN_TYPES_MAPPING.NOT_AVAILABLE.toUpperCase(),
];

export const SOOT_BURN_UPPER_LIMIT_VALUES = {
  HIGH: 66,
  MEDIUM: 33,
  LOW: 0,
  FAILED: -1,
  NOT_AVAILABLE: 0,
} as const;

export const SOOT_LOAD_CHART_MAPPING = {
  SOOT_LOAD: 'soot_load',
  ACTIVE_REGENERATION: 'active_regeneration',
  PARKED_REGENERATION: 'parked_regeneration',
} as const;

export const SOOT_LOAD_CHART_TITLES = {
  SOOT_LOAD: 'soot load',
  ACTIVE_REGENERATION: 'active regeneration',
  PARKED_REGENERATION: 'parked regeneration',
} as const;

export const SOOT_LOAD_CHART_LEGENDS_WITH_CIRCULAR_TYPE = [
  SOOT_LOAD_CHART_MAPPING.ACTIVE_REGENERATION,
  SOOT_LOAD_CHART_MAPPING.PARKED_REGENERATION,
] as const;

export const DATASET_IDS = { SOOT_LOAD: 0, ACTIVE_REGENERATION: 1, PARKED_REGENERATION: 2 } as const;
export const FUEL_CONSUMED_STATUSES = { EXPECTED: 'Expected', EXCESS: 'Excess' } as const;
export const REGEN_TYPE_MAPPING = { active: 'active', parked: 'parked' } as const;

export const REGENERATION_HISTOTY_MODAL_ID = 'dpf-regeneration-history-details';
export const REGENERATION_HISTOTY_MAP_ID = 'dpf-regeneration-history-map';

const placeholderBars = (heights: number[]) => heights.map((height) => ({ width: 35, height }));
export const REGENERATION_HISTORY_EMPTY_CHART_CONFIG = placeholderBars([100, 50, 150, 100, 100]);
export const REGENERATION_HISTORY_SMALL_EMPTY_CHART_CONFIG = placeholderBars([40, 50, 70, 20, 30]);

export const DATE_TIME_FORMAT = 'do MMM, hh:mm a';

// These follow the build's region and the day on which the app started, not what changes later.
export const CURRENCY_UNIT = isAmericanApi() ? '$' : '₹';
export const REGIONAL_CURRENCY = isAmericanApi() ? 'dollar' : 'rupee';
const endOfToday = endOfDay(new Date());
const startOfDayMonthsAgo = (months: number) => startOfDay(subMonths(new Date(), months));
export const DEFAULT_DATE_RANGE = { start: startOfDayMonthsAgo(2), end: endOfToday };
export const MIN_MAX_FOR_DPF_DATE_RANGE = { min: startOfDayMonthsAgo(6), max: endOfToday };

export const HealthStatusTexts = { 0: 'good', 1: 'minor', 2: 'major', 3: 'critical' } as const;
