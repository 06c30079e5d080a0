// biome-ignore-all lint/correctness/noReactNativeRawText: these are the page's own elements
import { type CSSProperties, useEffect, useRef, useState } from 'react';
import { type CodeScannerProps, SCAN_CANCELLED } from './types';

const STYLES = {
  dialog: { width: 270, border: 0, borderRadius: 14, padding: '20px 20px 8px', font: '15px system-ui' },
  title: { margin: '0 0 10px', fontSize: 17 },
  input: {
    display: 'block',
    boxSizing: 'border-box',
    width: '100%',
    marginTop: 6,
    padding: 8,
    font: 'inherit',
  },
  buttons: { textAlign: 'right' },
  button: { border: 0, background: 'none', padding: 14, font: 'inherit', fontWeight: 600, color: '#0a60c2' },
} satisfies Record<string, CSSProperties>;

/** In a browser the code is typed. */
export function CodeScanner({ onRead, onMessage }: CodeScannerProps) {
  const dialog = useRef<HTMLDialogElement>(null);
  const [code, setCode] = useState('');
  const cancel = () => onMessage(SCAN_CANCELLED);

  useEffect(() => dialog.current?.showModal(), []);

  return (
    <dialog ref={dialog} aria-label="Code scanner" onCancel={cancel} style={STYLES.dialog}>
      <form
        onSubmit={(event) => {
          event.preventDefault();
          onRead(code);
        }}
      >
        <h2 style={STYLES.title}>Code scanner</h2>
        <label>
          What the code says
          <input
            required
            value={code}
            onChange={({ target }) => setCode(target.value)}
            style={STYLES.input}
          />
        </label>
        <div style={STYLES.buttons}>
          <button type="button" onClick={cancel} style={STYLES.button}>
            Cancel
          </button>
          <button type="submit" style={STYLES.button}>
            Read
          </button>
        </div>
      </form>
    </dialog>
  );
}
