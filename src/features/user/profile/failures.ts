/*
 * Turns whatever a settings request threw into a text to show. The server's own reason goes before
 * a fixed phrase, and only the getters for codes may return null.
 */
import { asFailure, messageOf } from '@/core/http/failure';
import type { SettingsAnswer } from './types';

/**
 * Number() makes a code of "400" count like 400; a missing status gives NaN and is no refusal.
 */
const isRefusal = ({ status }: SettingsAnswer) => Number(status?.code) === 400;

export function getPasswordError(thrown: unknown): string {
  if (thrown instanceof Error) return messageOf(thrown) ?? 'Failed to change password';
  const { status, message } = asFailure<SettingsAnswer>(thrown);
  return status?.msg || message || 'Password change failed';
}

/** A refusal without a reason stays silent. */
const otpErrorOr =
  (fallback: string) =>
  (thrown: unknown): string | null => {
    const failure = asFailure<SettingsAnswer>(thrown);
    return isRefusal(failure) ? (failure.error ?? null) : failure.message || fallback;
  };
export const getRequestError = otpErrorOr('Failed to request OTP');
export const getVerificationError = otpErrorOr('OTP verification failed');

/**
 * Only a refusal is read for status.err; an empty one falls through to the message.
 */
export function getUpdateError(thrown: unknown): string {
  const failure = asFailure<SettingsAnswer>(thrown);
  return (isRefusal(failure) && failure.status?.err) || failure.message || 'User update failed';
}
