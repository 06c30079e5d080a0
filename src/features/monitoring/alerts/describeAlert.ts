/*
 * Turns an alert into a short sentence made of plain and coloured pieces. `describeAlert` finds
 * the type and tries its sources in order: findings of the algorithms, trouble codes, the writers
 * by type, the camera sentences, and at last the type's own name. The caller passes in the
 * translator and the unit converters, but the words for durations and the check for a foreign
 * language come from the shared `i18n`, so both must be set to the same language.
 */
import { secondsToMinutes, translateDuration } from '@/core/format/duration';
import { roundAsWritten } from '@/core/format/numbers';
import { getShowableString, toSentenceCase } from '@/core/format/text';
import type { AlertLog, AlgorithmResult } from '@/core/records/alert';
import { stringFormat } from '@/core/units/displayFormatter';
import i18n from '@/i18n';
import type { Translate } from '@/i18n/createI18n';
import { toLowerCase } from '@/i18n/letterCase';
import { translateTitle } from '@/i18n/translateTitle';
import { alertTypeKey } from '@/ui/icons/alertRecord';
import { startCase, withOneCapital } from '@/ui/text/textCase';
import type { ColorRole } from '@/ui/theme/appTheme';
import { getHealthLevel } from '@/ui/theme/healthScore';
import { getAIDValue } from './algorithmReadings';
import { CAMERA_SENTENCES } from './cameraSentences';
import type { Quantities } from './details/types';
import { getFuelAmount } from './getFuelAmount';

/** A plain text, or one that stands out in bold and in a colour. */
type Piece = string | { text: string; color: ColorRole };

export interface Sentence {
  pieces: Piece[];
  /** At most; no limit when absent. */
  lines?: number;
}

interface Tools extends Quantities {
  t: Translate;
}

/**
 * Gives the pieces in reading order. They are joined without a separator, so a writer has to bring
 * its own blanks.
 */
type Writer = (alert: AlertLog, tools: Tools) => Piece[];

const danger = (text: string): Piece => ({ text, color: 'error' });
const emphasis = (text: string): Piece => ({ text, color: 'primary' });
/**
 * Makes a writer that ignores the alert. Lower case comes first, so that keys with different
 * capitals end up alike: "Panic button pressed" reads "Panic Button Pressed".
 */
const headline =
  (key: string): Writer =>
  (_, { t }) => [startCase(toLowerCase(t(key)))];

/**
 * The weight is added for fuel filled or stolen when there is one other than 0: 100 litres with 18
 * kg read "100 L / 18 kg".
 */
function fuelMoved(alert: AlertLog, { units, fuelOf }: Tools): string {
  const isWeighed = alert.amount_in_kgs && ['fuel_bhara', 'fuel_chori'].includes(alert.alert_type ?? '');
  const weight = isWeighed ? `/ ${fuelOf('gas').getFuel(alert.amount_in_kgs)} ` : '';
  return `${getFuelAmount(alert, units.Fuel)} ${weight}`;
}

/**
 * Below 1 a decimal is kept, or a small theft would lose its size: 0.46 reads 0.5 L. An amount
 * that is missing or 0 reads "--".
 */
const adblueMoved = ({ amount }: AlertLog, { units }: Tools) =>
  amount ? units.Fuel(amount, { stringFormat: '<value> <unit> ', decimalPlaces: amount < 1 ? 1 : 0 }) : '-- ';

/**
 * Takes seconds, so a caller with another unit converts first: 720 gives 12 minutes. A speed that
 * is missing becomes NaN, which is written as "--".
 */
const drive = (key: string, seconds: number, speed: unknown, { t, units }: Tools): Piece[] => [
  t(key),
  danger(` ${translateDuration(secondsToMinutes(seconds), i18n.dateWords)} `),
  t('with max speed of'),
  danger(units.Speed(Number(speed), { stringFormat: ' <value> <unit> ' })),
];

/** By type. Keys are passed as the tables hold them, with their capitals and their blanks at the end. */
const WRITERS: Readonly<Partial<Record<string, Writer>>> = {
  idling_start: headline('started idling'),
  dev_disconn: headline('Device Disconnected'),
  device_disconnected: headline('Device Disconnected'),
  device_connected: headline('Device Connected'),
  panick: headline('Panic button pressed'),
  unauthorized_stoppage_start: headline('Unauthorised Stoppage'),
  fuel_chori: (alert, tools) => [danger(fuelMoved(alert, tools)), toLowerCase(tools.t('of fuel theft'))],
  fuel_bhara: (alert, tools) => [emphasis(fuelMoved(alert, tools)), toLowerCase(tools.t('of fuel filled'))],
  fuel_low_level: (alert, { t, units }) => [
    `${withOneCapital(t('low fuel level at'))} `,
    danger(getFuelAmount(alert, units.Fuel)),
  ],
  def_bhara: (alert, tools) => [danger(adblueMoved(alert, tools)), tools.t('of AdBlue filling')],
  def_chori: (alert, tools) => [danger(`${adblueMoved(alert, tools)} `), tools.t('of AdBlue theft')],
  // 17.6 reads 18%, and a level that is missing or no number reads "--%".
  def_low_level: ({ def_level }, { t }) => [
    t('has low AdBlue level at'),
    danger(` ${Number.isFinite(Number(def_level)) ? Math.round(Number(def_level)) : '--'}%`),
  ],
  // An action other than "exit" counts as entering.
  geofence: ({ action, fence_name }, { t }) => [
    `${withOneCapital(t(action === 'exit' ? 'Exited ' : 'Entered '))} `,
    emphasis(fence_name ?? ''),
  ],
  // This duration is in seconds already; that of speeding is in milliseconds and is divided by
  // 1000. The two also keep their top speed in different fields.
  freerun: (alert, tools) =>
    drive('did freerunning for', Number(alert.duration), alert.speed_max_value, tools),
  speeding: (alert, tools) =>
    drive('did speeding for', Number(alert.duration) / 1000, alert.max_value, tools),
};

/** The back end's words, in those of the tables only where these are another language's. */
function translateWords(words: string, t: Translate): string {
  // The translation counts when it is recognised as another language's. Otherwise the words stay
  // exactly as they came, without the changes that a look-up may make to them.
  const translated = translateTitle(words, t);
  return i18n.foreignLanguageOf(translated) ? translated : words;
}

const tellMessage = (message: string | null | undefined, t: Translate) =>
  translateWords(toSentenceCase(message) ?? '', t);

function describeFinding(
  result: AlgorithmResult,
  { t, units: { Temperature } }: Tools,
): Sentence | undefined {
  const { name, alert, alert_msg, health_status, values } = result;
  // Answered before any reading is looked at, since this finding consists of its message alone.
  if (name === 'fuel_trim_analysis') return { pieces: [tellMessage(alert_msg, t)], lines: 1 };

  const { curr_reading, ideal_range } = values?.description ?? {};
  // NaN when there is no reading, which the battery's sentence turns into "--".
  const value = Number(curr_reading?.value);
  // Bounds of 24 and 28.5 give "24 - 28.5 V"; an absent or empty range gives an empty text,
  // without the unit.
  const range = (write: (bound: number) => number, unit: string) =>
    ideal_range?.length ? `${ideal_range.map(write).join(' - ')} ${unit}` : '';
  // The message is `alert`, or `alert_msg` where that is empty. The colour follows the health
  // status, such as "major" for 2 and "critical" for 3, and falls back to "good" when the status
  // has no level.
  const sentence = (reading: string, norm: string): Sentence => ({
    pieces: [
      `${tellMessage(alert || alert_msg, t)}${t(' at ')}`,
      { text: reading, color: getHealthLevel(health_status) ?? 'good' },
      `— ${norm}`,
    ],
    lines: 2,
  });

  if (name === 'bat') {
    // Fixes the two decimals. `map` also passes the index, which would be taken for the number of
    // decimals if `roundAsWritten` were handed over directly.
    const volts = (reading: number) => roundAsWritten(reading, 2);
    return sentence(`${Number.isNaN(value) ? '--' : volts(value)} V`, range(volts, 'V'));
  }
  if (name === 'ect') {
    // With a format the converter gives a text with its unit, without one the bare number. The
    // bounds are written bare, and the unit follows once in brackets: "80 - 95 (°C)".
    return sentence(
      `${Temperature(value, { stringFormat })} `,
      range((bound) => Temperature(bound), `(${Temperature.unit.symbol})`),
    );
  }
  // Other findings are told by their message, capitals included. One that doesn't mention boost
  // pressure gets no sentence.
  return alert_msg?.includes('Boost pressure')
    ? sentence(`${getAIDValue(result)} `, getAIDValue(result, 'threshold'))
    : undefined;
}

/** What happened, in one sentence; nothing for an alert without a type and for findings that have no words. */
export function describeAlert(alert: AlertLog, tools: Tools): Sentence | undefined {
  const type = alertTypeKey(alert);
  if (type === undefined) return undefined;
  // The first finding speaks for the alert; without one there is no sentence.
  if (type === 'algo_output') return alert.alerts_meta?.[0] && describeFinding(alert.alerts_meta[0], tools);
  if (type === 'dtc') {
    // A missing code or description becomes empty, so the text "undefined" can't appear.
    const { code = '', description = '' } = alert.dtcs?.[0] ?? {};
    return { pieces: [emphasis(`${code} `), `— ${description}`], lines: 2 };
  }
  const write = WRITERS[type];
  if (write) return { pieces: write(alert, tools) };
  // Without a writer, a camera sentence is tried next. Failing that, the type itself is made
  // readable, as "door_opened" becomes "Door Opened", and is translated where the tables know it.
  const cameraKey = CAMERA_SENTENCES[type];
  const words = cameraKey
    ? tools.t(cameraKey)
    : translateWords(getShowableString(alert.alert_type ?? ''), tools.t);
  return { pieces: [words], lines: 2 };
}
