/*
 * Shows a row of buttons that steer the drawn driver. A press sets a new goal or queues a blink;
 * the picture follows as the camera's timer advances the driver.
 */
import type { CSSProperties } from 'react';
import type { DrawnDriver } from './DrawnDriver';

/**
 * Also levels the head and brings back a driver who has left. Turning from 0 to 20 degrees takes
 * seven frames at 3 degrees each.
 */
const turnTo = (yaw: number) => (driver: DrawnDriver) => driver.move({ isInView: true, yaw, pitch: 0 });

const CONTROLS: Record<string, (driver: DrawnDriver) => void> = {
  Left: turnTo(-20),
  Ahead: turnTo(0),
  Right: turnTo(20),
  // Quick presses queue up, so two of them give two whole blinks.
  Blink: (driver) => driver.blink(),
  // Takes effect with the next frame, whereas turns are gradual.
  Leave: (driver) => driver.move({ isInView: false }),
};

/** No part of the app: with these a person plays the driver whom a browser has no camera for. */
export const HeadControls = ({ driver }: { driver: DrawnDriver }) => (
  <fieldset aria-label="The drawn driver" style={styles.row}>
    {Object.entries(CONTROLS).map(([label, act]) => (
      <button key={label} type="button" onClick={() => act(driver)} style={styles.button}>
        {label}
      </button>
    ))}
  </fieldset>
);

const styles = {
  row: {
    position: 'absolute',
    inset: 'auto 0 69%',
    display: 'flex',
    justifyContent: 'center',
    gap: 6,
    margin: 0,
    padding: 0,
    border: 0,
  },
  button: {
    padding: '7px 9px',
    border: '1px solid #000',
    borderRadius: 16,
    background: '#fff',
    color: '#000',
    font: '600 13px system-ui',
    cursor: 'pointer',
  },
} satisfies Record<string, CSSProperties>;
