import { redactTexts } from './redactTexts';

test('no text of an event escapes, however deep, and what is not plain data stays itself', () => {
  const scope = new Map([['token', 'secret']]);
  const event = {
    message: 'secret',
    breadcrumbs: [{ data: { url: '/?token=secret', status_code: 200 } }],
    user: null,
    scope,
  };
  expect(redactTexts(event, (text) => text.replace('secret', '…'))).toEqual({
    message: '…',
    breadcrumbs: [{ data: { url: '/?token=…', status_code: 200 } }],
    user: null,
    scope,
  });
});
