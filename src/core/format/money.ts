import { isAmericanApi } from '@/core/env/regions';
import { groupDigits } from './numbers';

/** Per cent. */
export const GST_RATE = 18;

/** Unrounded. */
export const calculateGSTAmount = (amount?: number | null, rate = GST_RATE) => ((amount ?? 0) * rate) / 100;

export const calculateTotalAmount = (amount?: number | null, rate = GST_RATE) =>
  (amount ?? 0) + calculateGSTAmount(amount, rate);

/** The given one, else the region's. */
export const getCurrencySymbol = (symbol?: string | null) => symbol || (isAmericanApi() ? '$' : '₹');

/** "₹ 5,00,000.50": grouped as the region does, and with decimals only where there is a fraction. */
export function getAmountWithCurrency(
  amount?: number | null,
  symbol?: string | null,
  isRaised = false,
): string {
  const isAmerican = isAmericanApi();
  const value = isRaised ? Math.ceil(amount ?? 0) : (amount ?? 0);
  const digits = value.toFixed(Number.isInteger(value) ? 0 : 2);
  return `${getCurrencySymbol(symbol)} ${groupDigits(digits, isAmerican ? 'american' : 'indian')}`;
}
