/*
 * Pins what single keys read under languages with partial tables, as each key goes through the
 * chosen table, then the English one, and ends as its own text. A row may name several codes,
 * parted by blanks, which are tried in turn on the shared instance.
 */
import i18n from './index';

/** Hindi, Vietnamese, Cebuano and Tagalog have only some texts: English fills in, and after it the key itself. */
test.each<[codes: string, key: string, text: string]>([
  ['hi', 'fuel', 'ईंधन'],
  ['hi', 'adblue', 'AdBlue'],
  ['vi', 'fuel', 'nhiên liệu'],
  ['hi vi', 'soc', 'SOC'],
  ['hi vi', 'faults', 'faults'],
  ['hi vi', 'raw logs', 'raw logs'],
  ['hi', 'fmi', 'FMI'],
  ['vi', 'fmi', 'fmi'],
  ['vi', 'filtered average', 'Trung bình của các xe đã chọn'],
  ['tl', 'filtered average', 'Average ng mga napiling sasakyan'],
  ['hi ceb', 'filtered average', 'Average for selected vehicles'],
  ['ceb', 'fuel level', 'Lebel sa gasolina'],
  ['tl', 'fuel level', 'Antas ng gasolina'],
  ['ceb tl', 'app language', 'App Language'],
  ['ceb tl', 'sign in', 'sign in'],
  ['ceb tl', 'Accounts', 'Mga Account'],
  ['ceb tl', 'accounts', 'Mga account'],
  ['ceb tl', 'ACCOUNTS', 'ACCOUNTS'],
  ['hi vi ceb tl', 'alert_stoppage', 'Stopped for 5 min'],
])('under %s, "%s" reads "%s"', async (codes, key, text) => {
  for (const code of codes.split(' ')) {
    await i18n.changeLanguage(code);
    // The code stands in both arrays so that a failure names the language. The duration changes
    // only texts with that placeholder.
    expect([code, i18n.t(key, { duration: '5 min' })]).toEqual([code, text]);
  }
});
