/*
 * Drives the profile screen in a phone-sized browser through a password change, a login phone
 * change by one-time code, a notification phone change and logout. Each test signs in, opens the
 * profile and then acts on one page. Steps within a test share that page, so a later step relies
 * on the form text, dialogs and countdowns left by the earlier ones and can not be reordered. The
 * sandbox supplies users and codes and shapes answers, and a delay, failure or lost answer is
 * arranged before the action that sends the request. Tests run in parallel, so none may count on
 * another's changes.
 */
import type { Page } from '@playwright/test';
import { button, openFromMenu } from './harness/controls';
import { expect, test } from './harness/journey';
import { loseAnswer } from './harness/requests';

const edit = (page: Page, section: 'Login Phone' | 'Password Management' | 'Notification Phone') =>
  button(page, `Edit ${section}`);

/**
 * Waits for the heading, so that callers can act on the profile as soon as this returns.
 */
async function openProfile(page: Page) {
  await openFromMenu(page, 'View Profile');
  await expect(page.getByRole('heading', { name: 'Profile Settings' })).toBeVisible();
}

test('a new password signs its owner in', async ({ page, signIn, sandbox, step }) => {
  // This user's password is typed below as the current one, so it must belong to the account that
  // signIn enters.
  const owner = sandbox.sampleUsers[0];
  if (!owner) throw new Error('No sample users');
  const newPassword = 'Coastal$Road7';
  const update = button(page, 'Update');
  const fill = (name: string, text: string) => page.getByPlaceholder(name).fill(text);

  await signIn();
  await step('open the profile', () => openProfile(page));

  await step('read what is missing', async () => {
    await edit(page, 'Password Management').click();
    await fill('Enter Current Password', 'not the password');
    // Has no capital letter, so the hint shows and Update stays disabled.
    await fill('Enter New Password', 'coastal');
    await expect(page.getByText('At least 1 uppercase letter')).toBeVisible();
    await expect(update).toBeDisabled();
  });

  await step('give a wrong current password', async () => {
    // The blanks that a keyboard's suggestion adds are no part of the password.
    await fill('Enter New Password', `${newPassword} `);
    // Lacks the trailing blank that the new password has. The click waits for an enabled button,
    // so it goes through only if that blank is ignored when the two are compared.
    await fill('Enter Confirm New Password', newPassword);
    await update.click();
    await expect(page.getByText('Current password is incorrect')).toBeVisible();
  });

  await step('change the new password after its confirmation', async () => {
    // The confirmation is left alone, so the match has to be checked again when the first field
    // changes too.
    await fill('Enter New Password', `${newPassword}!`);
    await expect(page.getByText('Passwords do not match')).toBeVisible();
    await expect(update).toBeDisabled();
  });

  await step('change the password, and leave before the answer', async () => {
    // Matches the confirmation still in its field from the earlier step, which enables Update
    // again.
    await fill('Enter New Password', `${newPassword} `);
    await fill('Enter Current Password', `${owner.password} `);
    // Only a delay is given, so the change succeeds 1.5 seconds late. That leaves time to close
    // the form, and the result must still be announced after it is gone.
    await sandbox.fail('changepwd', { delay: 1500 });
    await update.click();
    await button(page, 'Close').click();
    await expect(update).toBeHidden();
    await expect(page.getByText('Password Updated')).toBeVisible();
    await expect(page.getByText('Please login again.')).toBeVisible();
  });

  await step('sign in with the new password', async () => {
    await button(page, 'OK').click();
    await page.getByPlaceholder(/mobile number or email/i).fill(owner.username);
    // Typed without the blank, which shows that the blank was not saved as part of the password.
    await page.getByPlaceholder(/password/i).fill(newPassword);
    await button(page, /^login$/i).click();
    await expect(button(page, 'Menu')).toBeVisible();
  });
});

test('a new login phone takes the code that was sent to it', async ({
  page,
  signIn,
  sandbox,
  step,
  deliver,
  expectErrors,
}) => {
  expectErrors(/ERR_FAILED/);
  const newPhone = '9822099999';
  const code = page.getByLabel('OTP', { exact: true });
  // Matched by its beginning, because a countdown such as "(42s)" is added to the text while the
  // button waits.
  const resend = button(page, /^Resend OTP/);
  await signIn();
  await openProfile(page);

  await step('ask for a code', async () => {
    await edit(page, 'Login Phone').click();
    await expect(button(page, 'Update')).toBeDisabled();
    // Typed with a space, yet the message below must show the ten digits unbroken.
    await page.getByPlaceholder('Mobile Number').fill('98220 99999');
    await button(page, 'Update').click();
    await expect(page.getByText(`Verification code sent to +91 ${newPhone}`)).toBeVisible();
    await expect(resend).toBeDisabled();
  });

  await step('type a wrong code', async () => {
    const sent = Number(await sandbox.readCode(`91${newPhone}`));
    // Always differs from the sent code and keeps four digits: 0041 gives "0042", and 9999 wraps
    // to 0 and gives "0000". Filling the field is enough to submit it.
    await code.fill(String((sent + 1) % 10_000).padStart(4, '0'));
    await expect(page.getByText('Entered OTP is incorrect. Please try again')).toBeVisible();
    await expect(code).toHaveValue('');
  });

  await step('a code whose answer is lost is not called wrong, and another can be had at once', async () => {
    const sent = await sandbox.readCode(`91${newPhone}`);
    await loseAnswer(page, /verifyOtpWithoutToken/);
    await code.fill(sent);
    await expect(page.getByText('Resend OTP as this one may have been used up')).toBeVisible();
    // The same code is tried again, and the message must still speak of a used-up code, not an
    // incorrect one.
    await code.fill(sent);
    await expect(page.getByText('Resend OTP as this one may have been used up')).toBeVisible();
    // The click needs an enabled button, so the lost answer must have ended the countdown early.
    // Asking again starts a new one.
    await resend.click();
    await expect(resend).toHaveText(/\(\d+s\)/);
  });

  await step('the code arrives by text message', async () => {
    // Read after the resend, since the code may have changed with it.
    const message = `Marsolv OTP - ${await sandbox.readCode(`91${newPhone}`)} is your one-time code.`;
    await deliver('sms', 'A message without a code');
    // The wait for the next message begins a moment later.
    await expect(async () => {
      await deliver('sms', message);
      // The short limit lets toPass deliver the message again after 2 seconds, where the usual 20
      // would hold up each retry.
      await expect(page.getByText('Mobile number verified successfully')).toBeVisible({ timeout: 2000 });
    }).toPass();
    await expect(page.getByText(`+91 ${newPhone}`, { exact: true })).toBeVisible();
  });

  await step('notification phones leave the new login phone as it is', async () => {
    await edit(page, 'Notification Phone').click();
    await expect(button(page, 'Update')).toBeDisabled();
    await button(page, 'Clear').click();
    await page.getByPlaceholder('Enter Phone Number').fill('9822088888');
    await button(page, 'Update').click();
    await expect(page.getByText('Notification Phone Updated')).toBeVisible();
    await expect(page.getByText('+91 9822088888')).toBeVisible();
    await expect(page.getByText(`+91 ${newPhone}`, { exact: true })).toBeVisible();
  });
});

test('the code sent before a refused resend still counts, and a phone that was not saved is said so', async ({
  page,
  signIn,
  sandbox,
  step,
  passTime,
}) => {
  await signIn();
  await openProfile(page);
  await edit(page, 'Login Phone').click();
  await page.getByPlaceholder('Mobile Number').fill('9822077777');
  await button(page, 'Update').click();
  const resend = button(page, /^Resend OTP/);

  await step('ask for codes until there are no more', async () => {
    for (let count = 0; count < 3; count += 1) {
      // Lets the countdown run out first, as Resend is disabled until then. Update already asked
      // for one code, so three rounds make four requests.
      await passTime(60_000);
      await resend.click();
      await expect(resend).toHaveText(/\(\d+s\)/);
    }
    await expect(page.getByText(/requests limit reached/)).toBeVisible();
  });

  await step('the phone can not be saved', async () => {
    // Set before the code is filled in, because that starts both the check and the save. The 2
    // second delay keeps the success message on view before the failure replaces the outcome.
    await sandbox.fail('user/update', { delay: 2000, code: 500 });
    await page.getByLabel('OTP', { exact: true }).fill(await sandbox.readCode('919822077777'));
    await expect(page.getByText('Mobile number verified successfully')).toBeVisible();
    await expect(page.getByText('User update failed')).toBeVisible();
    // The earlier number must still be shown. It may appear more than once, and first() keeps the
    // strict locator from failing on that.
    await expect(page.getByText('+91 9822012345').first()).toBeVisible();
  });
});

test('the screens that were visited ask for nothing once their person has left', async ({ page, signIn }) => {
  await signIn();
  await openFromMenu(page, 'Alerts');
  // The digit in the pattern makes the click wait until the tab shows a count.
  await page.getByRole('tab', { name: /^IDLING \d/ }).click();
  await expect(page.getByTestId('alert-card').first()).toContainText(/idl/i);

  await openProfile(page);
  await button(page, 'Logout').click();
  await button(page, 'Yes, Log out').click();
  // Logout may end on either screen. Waiting for it matters, because the check below passes at
  // once when its text is absent.
  await expect(page.getByPlaceholder(/mobile number or email/i).or(page.getByText('new user'))).toBeVisible();
  // The sandbox fails the journey for any request that came without a token.
  await expect(page.getByText('Your session has expired.')).toBeHidden();
});

test('logout asks first', async ({ page, signIn, step }) => {
  await signIn();
  await openProfile(page);
  await step('think again', async () => {
    await button(page, 'Logout').click();
    await button(page, 'Cancel').click();
    await expect(page.getByRole('heading', { name: 'Profile Settings' })).toBeVisible();
  });
  await step('log out', async () => {
    // Cancel has left the profile open, so logout can be asked for again without reopening it.
    await button(page, 'Logout').click();
    await button(page, 'Yes, Log out').click();
    await expect(
      page.getByPlaceholder(/mobile number or email/i).or(page.getByText('new user')),
    ).toBeVisible();
  });
});
