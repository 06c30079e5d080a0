import type { NodePath, types } from '@babel/core';
import { Sources } from './Sources';
import { type Value, ValueFlow } from './ValueFlow';

interface TranslationKeys {
  /** Each written-out key, with the places that look it up. */
  keys: Map<string, string[]>;
  /** The places that look up something else too: a key that is computed, or that comes from the back end. */
  openPlaces: string[];
}

/** These take keys from everybody, and translate them only as their callers' flags say. */
const TRANSLATORS = /^src\/(i18n\/|ui\/text\/shownText|core\/format\/translateAndFormatString)/;

const FLAGS = ['translate', 'translatable', 'lowerBeforeTranslate'];

const lower = (values: Value[]) =>
  values.map((value) => (typeof value === 'string' ? value.toLowerCase() : value));

function hasFlag({ openingElement }: types.JSXElement, flag: string): boolean {
  return openingElement.attributes.some(
    (attribute) =>
      attribute.type === 'JSXAttribute' &&
      attribute.name.name === flag &&
      !(
        attribute.value?.type === 'JSXExpressionContainer' &&
        attribute.value.expression.type === 'BooleanLiteral'
      ),
  );
}

function keysOfCall(call: NodePath<types.CallExpression>, flow: ValueFlow): Value[] {
  const callee = call.get('callee');
  const [key, , format] = call.get('arguments');
  const name = callee.isMemberExpression() ? callee.get('property') : callee;
  if (name.isIdentifier({ name: 't' })) return flow.of(key);
  if (!callee.isIdentifier({ name: 'translateAndFormatString' })) return [];
  return format?.toString().includes('lowerBeforeTranslate') ? lower(flow.of(key)) : flow.of(key);
}

function keysOfElement(element: NodePath<types.JSXElement>, flow: ValueFlow): Value[] {
  const { node } = element;
  if (hasFlag(node, 'i18nKey')) return flow.property(element, 'i18nKey');
  if (!FLAGS.some((flag) => hasFlag(node, flag))) return [];
  // Controls that hand their flags on to a text name that text in one of these ways.
  const texts = ['children', 'label', 'text'].flatMap((name) => flow.property(element, name));
  return hasFlag(node, 'lowerBeforeTranslate') ? lower(texts) : texts;
}

/** The keys that the given files, by their path, hand to the translation function. */
export function findTranslationKeys(files: Record<string, string>): TranslationKeys {
  const sources = new Sources(files);
  const flow = new ValueFlow(sources);
  const found: TranslationKeys = { keys: new Map(), openPlaces: [] };
  for (const [file, program] of sources.programs) {
    if (TRANSLATORS.test(file)) continue;
    const note = ({ node }: NodePath, values: Value[]) => {
      const place = `${file}:${node.loc?.start.line}`;
      if (values.includes(null)) found.openPlaces.push(place);
      for (const key of new Set(values)) {
        if (typeof key === 'string' && /\p{L}/u.test(key))
          found.keys.set(key, [...(found.keys.get(key) ?? []), place]);
      }
    };
    program.traverse({
      CallExpression: (call) => note(call, keysOfCall(call, flow)),
      JSXElement: (element) => note(element, keysOfElement(element, flow)),
    });
  }
  return found;
}
