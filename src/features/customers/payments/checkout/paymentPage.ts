const ENTITIES: Record<string, string> = {
  '&': '&amp;',
  '"': '&quot;',
  "'": '&#39;',
  '<': '&lt;',
  '>': '&gt;',
};

const escapeHtml = (text: string) => text.replace(/[&"'<>]/g, (character) => ENTITIES[character] ?? '');

/** The page in which the gateway's script draws its payment button. A script that isn't fetched securely is left out. */
export function getPaymentPage(scriptUrl: string, buttonId: string): string {
  const button = /^https:\/\//i.test(scriptUrl)
    ? `<script id="payment-button" async src="${escapeHtml(scriptUrl)}" data-payment_button_id="${escapeHtml(buttonId)}"></script>`
    : '';
  return `<!doctype html>
<title>Payment</title>
<meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0">
<body style="display: flex; flex-direction: column; align-items: center; justify-content: center; height: 100vh; margin: 0">
<form>${button}</form>
<script>
  setTimeout(() => document.getElementById('payment-button')?.setAttribute('data-prefill.amount.Amount', '500'), 500);
</script>`;
}
