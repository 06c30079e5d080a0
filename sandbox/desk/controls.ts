/**
 * A button beside the phone. It posts to one of the sandbox's controls, shows the text that one of them gives, or hands
 * the app what a phone's system would.
 */
export type Control = { label: string } & (
  | { post: [path: string, body: object] }
  | { read: string }
  | { deliver: [kind: string, value: unknown] }
);

/**
 * The desk draws a group as one fieldset, with its controls as buttons in the order of the array.
 */
export interface ControlGroup {
  /**
   * Shown as the fieldset's legend and escaped on the way, so quotes and ampersands can be written
   * here as they are.
   */
  title: string;
  /** Where in the app these are of use. */
  hint?: string;
  /**
   * Each control travels to the browser as JSON in its button's attribute, so it can hold only
   * what JSON keeps: a function or an undefined value would be lost. The desk's script looks for
   * `read` first, then `deliver`, and takes whatever is left for a `post`.
   */
  controls: Control[];
}

/**
 * The order here is the order on the page. The path of a `post` is put after the sandbox's
 * `control/` and its object becomes the JSON body: 'Cut it' posts {"cut":true} to `control/feed`.
 * The two items of a `deliver` become the arguments of a call into the framed app, with no request
 * from the desk.
 */
export const CONTROL_GROUPS: ControlGroup[] = [
  {
    title: 'The phone',
    hint: "Escape and the browser's Back button are its back key too.",
    controls: [
      { label: 'Press the back key', deliver: ['backKey', null] },
      { label: 'Last text message', read: 'messages' },
    ],
  },
  {
    title: 'A push',
    hint: "The newest of its kind again, for whoever is signed in and hasn't switched it off.",
    controls: [
      { label: 'Fuel theft', post: ['push', { kind: 'fuel_chori' }] },
      { label: 'Fault code', post: ['push', { kind: 'dtc' }] },
      { label: 'Predictive alert', post: ['push', { kind: 'algo_output' }] },
      { label: 'Particulate filter', post: ['push', { kind: 'diesel_particulate_filter' }] },
      { label: 'Geofence', post: ['push', { kind: 'geofence' }] },
      { label: 'Daily report', post: ['push', { kind: 'fleet_daily_report' }] },
      { label: 'Subscription', post: ['push', { kind: 'subscription_is_about_to_end' }] },
    ],
  },
  {
    title: "The driver's head",
    hint: "While a driver's face is being onboarded. The head also follows a mouse that is dragged over the picture.",
    controls: [
      { label: 'Turn left', deliver: ['driverHead', { isInView: true, yaw: -20, pitch: 0 }] },
      { label: 'Look ahead', deliver: ['driverHead', { isInView: true, yaw: 0, pitch: 0 }] },
      { label: 'Turn right', deliver: ['driverHead', { isInView: true, yaw: 20, pitch: 0 }] },
      { label: 'Blink', deliver: ['driverBlinks', 1] },
      { label: 'Step out', deliver: ['driverHead', { isInView: false }] },
    ],
  },
  {
    title: 'The dash camera',
    hint: "While it is being calibrated, in the installer's build.",
    controls: [
      { label: 'Driver in place', post: ['camera/pose', { pose: 'ahead' }] },
      { label: 'Leans away', post: ['camera/pose', { pose: 'away' }] },
      { label: 'Turns aside', post: ['camera/pose', { pose: 'turned' }] },
      { label: 'Shuts the eyes', post: ['camera/pose', { pose: 'eyesShut' }] },
      { label: 'Camera falls silent', post: ['camera/pose', { pose: 'silent' }] },
    ],
  },
  {
    title: 'The live feed',
    controls: [
      { label: 'Cut it', post: ['feed', { cut: true }] },
      { label: 'Restore it', post: ['feed', { cut: false }] },
    ],
  },
];
