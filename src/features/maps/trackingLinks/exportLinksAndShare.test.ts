import { toSecureUrl } from '@/core/http/toSecureUrl';
import { getExportName } from './exportLinksAndShare';

test.each([
  ['inline; filename="Links 10:05:01.xlsx.bak"', 'Links 10_05:01.xlsx'],
  ['inline; filename=../../a\\b.xlsx; size=1', '..-..-a-b.xlsx'],
  ['attachment; filename="Links.xlsx"', 'Exported Links-Mar 05 2026-09_7_3.xlsx'],
  ['', 'Exported Links-Mar 05 2026-09_7_3.xlsx'],
])('the header %s names the file %s', (header, name) => {
  expect(getExportName(header, new Date(2026, 2, 5, 9, 7, 3))).toBe(name);
});

test.each([
  ['http://api.marsolv.example/x', 'https://api.marsolv.example/x'],
  ['http://localhost.example/x', 'https://localhost.example/x'],
  ['http://localhost:8080/x', 'http://localhost:8080/x'],
])('the token for %s goes to %s', (url, secure) => {
  expect(toSecureUrl(url)).toBe(secure);
});
