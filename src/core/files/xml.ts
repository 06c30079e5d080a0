const ENTITIES: Record<string, string | undefined> = { amp: '&', lt: '<', gt: '>', quot: '"', apos: "'" };

export const unescapeXml = (text: string) =>
  text.replace(/&(?:#x([\da-f]+)|#(\d+)|(\w+));/gi, (whole, hex, decimal, name) =>
    name ? (ENTITIES[name] ?? whole) : String.fromCodePoint(hex ? Number.parseInt(hex, 16) : Number(decimal)),
  );

/** Control characters have no place in XML, not even escaped. */
export const escapeXml = (text: string) =>
  text.replace(/[&<>"]/g, (letter) => `&#${letter.charCodeAt(0)};`).replace(/[^\t\n\r -\uffff]/g, '');

export interface XmlElement {
  /** What stands in its opening tag after the name. */
  attributes: string;
  content: string;
}

/**
 * The elements of a name that never holds itself. Cuts instead of matching: the phones' engine starts the search
 * in a long text anew for each match.
 */
export function findElements(xml: string, name: string): XmlElement[] {
  return xml
    .split(`<${name}`)
    .slice(1)
    .filter((piece) => /^[\s/>]/.test(piece))
    .map((piece) => {
      const opened = piece.indexOf('>');
      const attributes = piece.slice(0, opened);
      return {
        attributes,
        content: attributes.endsWith('/') ? '' : piece.slice(opened + 1, piece.indexOf(`</${name}>`)),
      };
    });
}

export function readAttribute({ attributes }: XmlElement, name: string): string {
  const [, rest = ''] = attributes.split(` ${name}="`);
  return unescapeXml(rest.slice(0, rest.indexOf('"')));
}
