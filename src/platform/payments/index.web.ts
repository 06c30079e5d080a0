import { createElement } from '@/platform/browser/createElement';
import { recordCall } from '@/platform/browser/platformDouble';
import { buildSettings } from '@/platform/buildSettings';
import type { CheckoutAnswer, CheckoutOptions, OpenCheckout } from './types';

const BUTTON = 'width: 100%; margin-top: 8px; padding: 12px; border: 0; border-radius: 8px; font: inherit';
const STYLES = {
  dialog:
    'width: 270px; border: 0; border-radius: 14px; padding: 20px; font: 15px system-ui; text-align: center',
  payee: 'margin: 0; font-size: 17px',
  amount: 'margin: 16px 0 4px; font-size: 28px; font-weight: 600',
  note: 'margin: 4px 0 8px; font-size: 13px; color: #666',
  choices: 'margin: 0; padding: 0; border: 0',
};

/** The sandbox plays the gateway: it knows the order and signs its payment. */
async function askGateway<Answer>(
  method: 'GET' | 'POST',
  { key, order_id }: CheckoutOptions,
): Promise<Answer> {
  const gateway = buildSettings.SANDBOX_GATEWAY_URL;
  if (!gateway) throw new Error('A browser pays only in the sandbox.');
  const url = `${gateway}orders/${encodeURIComponent(order_id)}?${new URLSearchParams({ key })}`;
  const answer = await fetch(url, { method });
  if (!answer.ok) throw new Error(`The gateway answered ${answer.status}.`);
  return answer.json();
}

export const openCheckout: OpenCheckout = async (options) => {
  recordCall('payments', 'openCheckout', options);
  const { amount } = await askGateway<{ amount: number }>('GET', options);
  const price = new Intl.NumberFormat('en-IN', { style: 'currency', currency: options.currency }).format(
    amount,
  );
  const dialog = createElement('dialog', STYLES.dialog);
  const choices = createElement('fieldset', STYLES.choices);
  dialog.setAttribute('aria-label', 'Checkout');
  dialog.append(
    createElement('h2', STYLES.payee, options.name),
    createElement('p', STYLES.note, options.description),
    createElement('p', STYLES.amount, price),
    createElement('p', STYLES.note, 'A stand-in for the checkout: no money moves.'),
    choices,
  );

  return new Promise<CheckoutAnswer>((resolve, reject) => {
    const offer = (label: string, look: string, choose: () => void) => {
      const button = createElement('button', `${BUTTON}; ${look}`, label);
      button.addEventListener('click', choose);
      choices.append(button);
    };
    const close = () => reject(new Error('The checkout was closed.'));

    offer('Pay', `color: white; background: ${options.theme.color}`, () => {
      choices.disabled = true;
      resolve(askGateway('POST', options));
    });
    offer('Decline', 'background: #eee', () => reject(new Error('The bank declined the payment.')));
    offer('Close', 'background: none', close);
    dialog.addEventListener('close', close);
    document.body.append(dialog);
    dialog.showModal();
  }).finally(() => dialog.remove());
};
