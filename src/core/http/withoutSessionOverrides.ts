/**
 * Request options that came through a route or a notification must not choose where a request goes, nor with whose
 * token.
 */
export function withoutSessionOverrides<Options extends { baseUrl?: unknown; token?: unknown }>({
  baseUrl: _baseUrl,
  token: _token,
  ...options
}: Options) {
  return options;
}
