/*
 * Feeds small made-up sources to the key finder and compares the keys it returns. Each case stands
 * at `src/a.tsx` beside the same label component, so imports between files are tested as well. The
 * last test covers the other result, the places whose key can't be worked out.
 */
import { findTranslationKeys } from './findTranslationKeys';

/**
 * Its default text makes `none` a key of every case, and its `lowerBeforeTranslate` flag is why
 * `Hub` is expected as `hub`.
 */
const LABEL =
  'export const Label = ({ text = "none" }) => <Text translatable lowerBeforeTranslate>{text}</Text>;';

test.each([
  ['a call', 't(isOn ? "on" : "off")', ['on', 'off']],
  [
    'a text with a flag',
    '<><Text translate>\n Fuel Level\n </Text><Text translate={false}>Plate</Text></>',
    ['Fuel Level'],
  ],
  ['a call on a record', 'tools.t("of fuel theft")', ['of fuel theft']],
  [
    'a control that is not always translated',
    'const Row = ({ title, translate = true }) => <Text translate={translate}>{title}</Text>; <><Row title="Table" /><Row title="Euro" translate={false} /></>',
    ['Table'],
  ],
  ['a table', 'const ROWS = [{ id: "a", title: "Idling" }]; ROWS.map(({ title }) => t(title))', ['Idling']],
  [
    'a record that is filled later',
    'const errors = {}; for (const field of fields) errors[field] = "Invalid name"; t(errors.name)',
    ['Invalid name'],
  ],
  [
    'a joined key',
    'const say = (way) => t(`alert_$' + '{way}`); say("in"); say("out")',
    ['alert_in', 'alert_out'],
  ],
  ["another file's component", 'import { Label } from "@/Label"; <Label text="Hub" />', ['hub']],
])('finds the keys of %s', (_, code, expected) => {
  const { keys, openPlaces } = findTranslationKeys({ 'src/a.tsx': code, 'src/Label.tsx': LABEL });
  expect([...keys.keys()].sort()).toEqual([...expected, 'none'].sort());
  expect(openPlaces).toEqual([]);
});

test('names the place whose key is not written out', () => {
  // The leading line break puts the call on the second line, hence `:2`.
  expect(findTranslationKeys({ 'src/a.ts': '\nt(answer.type)' }).openPlaces).toEqual(['src/a.ts:2']);
});
