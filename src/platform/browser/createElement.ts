/** For the dialogs that stand in for a phone's own. */
export function createElement<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, style: string, text = '') {
  const element = document.createElement(tag);
  element.style.cssText = style;
  element.textContent = text;
  return element;
}
