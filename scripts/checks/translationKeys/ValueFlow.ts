import type { NodePath, types } from '@babel/core';
import type { Sources } from './Sources';

/** A record or list gives its values under a name, or all of them; a function gives what it returns. */
interface Compound {
  get?: (name?: string) => Value[];
  call?: () => Value[];
}

/** What comes from outside, or is computed, is `null`. */
export type Value = string | Compound | null;

const UNKNOWN = [null];
const MOST_JOINED_TEXTS = 20;
/** Followed, these would give each caller the texts of all the others. */
const CASINGS = /^(withOneCapital|capitalize\w*|to\w+Case)$/;
const KEEP_ITEMS = new Set(['filter', 'slice', 'sort', 'reverse', 'toReversed']);
const PICK_ITEM = new Set(['find', 'findLast', 'at']);

const isCompound = (value: Value): value is Compound => typeof value === 'object' && value !== null;
const listOf = (items: () => Value[]): Compound => ({ get: items });
const pick = (values: Value[], name?: string) =>
  values.flatMap((value) => (isCompound(value) ? (value.get?.(name) ?? []) : value === null ? UNKNOWN : []));
const resultsOf = (values: Value[]) =>
  values.flatMap((value) => (isCompound(value) && value.call?.()) || UNKNOWN);

function nameOf({ key, computed }: types.ObjectProperty): string | undefined {
  if (key.type === 'StringLiteral') return key.value;
  return key.type === 'Identifier' && !computed ? key.name : undefined;
}

/** What a control is handed beside `translate={false}` is no key. */
const isUntranslated = ({ openingElement }: types.JSXElement) =>
  openingElement.attributes.some(
    (attribute) =>
      attribute.type === 'JSXAttribute' &&
      attribute.name.name === 'translate' &&
      attribute.value?.type === 'JSXExpressionContainer' &&
      attribute.value.expression.type === 'BooleanLiteral' &&
      !attribute.value.expression.value,
  );

/**
 * Tells which written-out values an expression may have. It follows constants, tables, arguments and properties across
 * files, and doesn't tell one call of a function from another.
 */
export class ValueFlow {
  private readonly known = new Map<types.Node, Value[]>();
  private readonly beingRead = new Set<types.Node>();

  constructor(private readonly sources: Sources) {}

  of(path: NodePath<types.Node | null | undefined> | undefined): Value[] {
    if (!path?.hasNode()) return [];
    const { node } = path;
    if (!this.known.has(node)) {
      // What flows in a circle adds nothing.
      this.known.set(node, []);
      this.known.set(node, [...new Set(this.evaluate(path))]);
    }
    return this.known.get(node) ?? [];
  }

  /** One property of an element, `children` too. */
  property(element: NodePath<types.JSXElement>, name?: string): Value[] {
    if (name === 'children' && element.node.children.length > 0)
      return element.get('children').flatMap((child) => this.of(child));
    return element
      .get('openingElement')
      .get('attributes')
      .flatMap((attribute) => {
        if (attribute.isJSXSpreadAttribute()) return pick(this.of(attribute.get('argument')), name);
        return attribute.isJSXAttribute() && attribute.node.name.name === name
          ? this.of(attribute.get('value'))
          : [];
      });
  }

  /** A record may hold itself, through a spread. */
  private record({ node }: NodePath, get: (name?: string) => Value[]): Compound {
    return {
      get: (name) => {
        if (this.beingRead.has(node)) return [];
        this.beingRead.add(node);
        const values = get(name);
        this.beingRead.delete(node);
        return values;
      },
    };
  }

  private evaluate(path: NodePath): Value[] {
    if (path.isStringLiteral()) return [path.node.value];
    if (path.isJSXText()) {
      const text = path.node.value.replace(/\s*\n\s*/g, ' ').trim();
      return text ? [text] : [];
    }
    if (path.isTemplateLiteral()) return this.join(path);
    if (path.isLiteral() || (path.isJSX() && !path.isJSXExpressionContainer())) return [];
    if (path.isJSXExpressionContainer() || path.isTSAsExpression() || path.isTSSatisfiesExpression())
      return this.of((path as NodePath<types.TSAsExpression>).get('expression'));
    if (path.isConditionalExpression())
      return [...this.of(path.get('consequent')), ...this.of(path.get('alternate'))];
    if (path.isLogicalExpression())
      return [
        ...(path.node.operator === '&&' ? [] : this.of(path.get('left'))),
        ...this.of(path.get('right')),
      ];
    if (path.isSpreadElement()) return pick(this.of(path.get('argument')));
    if (path.isArrayExpression()) {
      const items = path.get('elements');
      const itemsAt = (place?: string) =>
        place === undefined ? items : items.slice(Number(place), Number(place) + 1);
      return [this.record(path, (place) => itemsAt(place).flatMap((item) => this.of(item)))];
    }
    if (path.isObjectExpression()) return [this.record(path, (name) => this.fields(path, name))];
    if (path.isFunction()) return [{ call: () => this.returned(path) }];
    if (path.isIdentifier()) return this.variable(path);
    const { type } = path.node;
    if (type === 'MemberExpression' || type === 'OptionalMemberExpression') {
      const member = path as NodePath<types.MemberExpression>;
      const { computed, property } = member.node;
      return pick(
        this.of(member.get('object')),
        !computed && property.type === 'Identifier' ? property.name : undefined,
      );
    }
    if (type === 'CallExpression' || type === 'OptionalCallExpression')
      return this.call(path as NodePath<types.CallExpression>);
    return UNKNOWN;
  }

  private join(template: NodePath<types.TemplateLiteral>): Value[] {
    const pieces = template.get('expressions').map((piece) => this.of(piece));
    let texts = [''];
    for (const [place, { value }] of template.node.quasis.entries()) {
      const options = pieces[place] ?? [''];
      if (
        options.some((option) => typeof option !== 'string') ||
        texts.length * options.length > MOST_JOINED_TEXTS
      )
        return UNKNOWN;
      texts = texts.flatMap((text) => options.map((option) => `${text}${value.cooked}${option}`));
    }
    return texts;
  }

  private fields(record: NodePath<types.ObjectExpression>, name?: string): Value[] {
    return record.get('properties').flatMap((field) => {
      if (field.isSpreadElement()) return pick(this.of(field.get('argument')), name);
      if (!field.isObjectProperty()) return [];
      return name === undefined || nameOf(field.node) === name ? this.of(field.get('value')) : [];
    });
  }

  private returned(callee: NodePath<types.Function>): Value[] {
    const body = callee.get('body');
    if (!body.isBlockStatement()) return this.of(body);
    const values: Value[] = [];
    body.traverse({
      Function: (inner) => inner.skip(),
      ReturnStatement: (statement) => void values.push(...this.of(statement.get('argument'))),
    });
    return values;
  }

  private call(call: NodePath<types.CallExpression>): Value[] {
    const callee = call.get('callee');
    const [argument] = call.get('arguments');
    if (callee.isIdentifier() && CASINGS.test(callee.node.name)) return UNKNOWN;
    if (!('property' in callee.node) || callee.node.property.type !== 'Identifier')
      return resultsOf(this.of(callee));
    const method = callee.node.property.name;
    const receiver = () => this.of((callee as NodePath<types.MemberExpression>).get('object'));
    if (method === 'toLowerCase')
      return receiver().map((text) => (typeof text === 'string' ? text.toLowerCase() : null));
    if (KEEP_ITEMS.has(method)) return receiver();
    if (PICK_ITEM.has(method)) return pick(receiver());
    if (method === 'map') return [listOf(() => resultsOf(this.of(argument)))];
    if (method === 'values') return [listOf(() => pick(this.of(argument)))];
    if (method === 'entries')
      return [
        listOf(() => [listOf((place?: string) => (place === '1' ? pick(this.of(argument)) : UNKNOWN))]),
      ];
    return resultsOf(this.of(callee));
  }

  private variable(use: NodePath<types.Identifier>): Value[] {
    const { name } = use.node;
    if (name === 'undefined') return [];
    const declaration = this.sources.declarationOf(use, name)?.path;
    if (declaration?.isFunction()) return this.of(declaration);
    const target = declaration?.getBindingIdentifierPaths()[name];
    return target ? this.assigned(target) : UNKNOWN;
  }

  /** What a declared name, or a piece of a pattern, is given. */
  private assigned(target: NodePath): Value[] {
    const holder = target.parentPath;
    if (holder?.isVariableDeclarator()) {
      const loop = holder.parentPath.parentPath;
      if (loop?.isForOfStatement()) return pick(this.of(loop.get('right')));
      return [...this.of(holder.get('init')), ...this.added(target)];
    }
    if (holder?.isAssignmentPattern()) return [...this.of(holder.get('right')), ...this.assigned(holder)];
    if (holder?.isObjectProperty()) return pick(this.assigned(holder.parentPath), nameOf(holder.node));
    if (holder?.isArrayPattern()) return pick(this.assigned(holder), String(target.key));
    if (holder?.isRestElement() && holder.parentPath.isObjectPattern())
      return this.assigned(holder.parentPath);
    if (holder?.isFunction())
      return this.usesOf(holder).flatMap((use) => this.handed(use, Number(target.key)));
    return UNKNOWN;
  }

  /** What a record or list is given after it was made: `errors[field] = message`. */
  private added(target: NodePath): Value[] {
    const binding = target.isIdentifier() && target.scope.getBinding(target.node.name);
    const values = (binding ? binding.referencePaths : []).flatMap(({ key, parentPath: member }) => {
      const assignment = member?.parentPath;
      return key === 'object' && member?.key === 'left' && assignment?.isAssignmentExpression()
        ? [assignment.get('right')]
        : [];
    });
    return values.length > 0 ? [listOf(() => values.flatMap((value) => this.of(value)))] : [];
  }

  private usesOf(callee: NodePath<types.Function>): NodePath[] {
    const { parentPath } = callee;
    const isMemoised =
      parentPath.isCallExpression() && parentPath.get('callee').isIdentifier({ name: 'memo' });
    const { node } = callee.isFunctionDeclaration()
      ? callee
      : (isMemoised && parentPath.parentPath) || parentPath;
    const name = 'id' in node && node.id?.type === 'Identifier' ? node.id.name : undefined;
    const binding = name && this.sources.declarationOf(parentPath, name);
    return binding ? this.sources.usesOf(binding) : [callee];
  }

  /** What a function is handed in the given place where it is called, drawn, or given to a list's method. */
  private handed(use: NodePath, place: number): Value[] {
    const user = use.parentPath;
    const element = user?.isJSXOpeningElement() ? user.parentPath : undefined;
    if (element?.isJSXElement())
      return isUntranslated(element.node)
        ? []
        : [this.record(element, (name) => this.property(element, name))];
    if (!user?.isCallExpression())
      return user?.isJSXExpressionContainer() || user?.isObjectProperty() ? UNKNOWN : [];
    if (use.key === 'callee') return this.of(user.get('arguments')[place]);
    const callee = user.get('callee');
    return callee.isMemberExpression() && place === 0 ? pick(this.of(callee.get('object'))) : UNKNOWN;
  }
}
