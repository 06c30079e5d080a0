/*
 * Pins down which links count as the app's own, which of those are short, and what token is read
 * from them. The host alone decides: a domain in the path, in the query or before an @ doesn't
 * count, while a port is ignored.
 */
import { getTempToken, isAppLink, isShortLink } from './links';

// The built-in settings: app.marsolv.example and go.marsolv.example.
test.each([
  ['https://go.marsolv.example/a1', true, true],
  ['http://eu.go.marsolv.example:8080/a1', true, true],
  ['https://app.marsolv.example/alert?next=https://go.marsolv.example', true, false],
  ['https://app.marsolv.example', true, false],
  ['https://go.marsolv.example.attacker.example/a1', false, false],
  ['https://attacker.example/go.marsolv.example', false, false],
  ['https://go.marsolv.example@attacker.example/a1', false, false],
  ['https://go.marsolv.example:80@attacker.example/a1', false, false],
  ['https://notgo.marsolv.example/', false, false],
  ['marsolv://go.marsolv.example/a1', false, false],
  ['', false, false],
])('%s', (link, isOurs, isShort) => {
  expect([isAppLink(link), isShortLink(link)]).toEqual([isOurs, isShort]);
});

// The token ends at & or #, and ab%2Bc%3D stays encoded. An empty token counts as none.
test.each([
  ['https://app.marsolv.example/x?a=1&temp_token=ab%2Bc%3D&b=2', 'ab%2Bc%3D'],
  ['https://app.marsolv.example/x?temp_token=abc#top', 'abc'],
  ['https://app.marsolv.example/x?temp_token=', undefined],
  ['https://app.marsolv.example/x', undefined],
])('the token of %s is %s', (link, token) => {
  expect(getTempToken(link)).toBe(token);
});
