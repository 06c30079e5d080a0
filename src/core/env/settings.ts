/**
 * Every setting of a build with the value that holds when the environment names none.
 * Addresses end in "/"; an empty text means that the build has no such service.
 */
export const DEFAULT_SETTINGS = {
  /** API of the region that a new user starts in. */
  BASE_URL: 'https://api.marsolv.example/',
  US_BASE_URL: 'https://api.us.marsolv.example/',
  EU_API_BASE_URL: 'https://api.eu.marsolv.example/',
  /** Live-feed brokers of the three regions. */
  MQTT_URL: 'wss://events.marsolv.example/',
  US_MQTT_URL: 'wss://events.us.marsolv.example/',
  EU_MQTT_URL: 'wss://events.eu.marsolv.example/',
  /** Set in every build, and read nowhere in the app. */
  SOCKET_URL: '',
  /** Host of pictures, sounds and outage notices. */
  ASSETS_URL: 'https://assets.marsolv.example/',
  /** Service that gives a country's flag as "w160/in.png". */
  FLAGS_URL: 'https://assets.marsolv.example/flags/',
  LIVE_KIT_API_BASE_URL: 'https://video.marsolv.example/',
  INFRA_STATUS_URL: 'https://status.marsolv.example/',
  /** Web service of the maps platform, which finds places by name, and the key to it. */
  MAPS_API_URL: 'https://maps.googleapis.com/',
  MAPS_API_KEY: '',

  /** "ortex" or "zelt" in the builds of the two partner vehicle makers. */
  THIRD_PARTY: '',
  /** "brismar" in the build that installs dash cameras. */
  INSTALLER_VARIANT: '',
  /** "e2e" in builds for tools that need a still screen: no animations or placeholders, and plain requests. */
  ENVIRONMENT: '',
  /** "true" lets a browser build show the component catalogue at "?catalogue=". */
  SHOWS_CATALOGUE: '',
  /** "true" lets the journey over all screens read the route table and open its rows. */
  OFFERS_ROUTE_GUIDE: '',
  /** Release channel: "prod", "beta" or "alpha". */
  ENV: 'prod',
  VERSION_NAME: '6.8.0',
  VERSION_CODE: '120',

  /** Of the installer's build: the password of every camera's hotspot, and the main app that it points to. */
  CAMERA_HOTSPOT_PASSWORD: '',
  MAIN_APP_ID: 'zir.uduvizedav',
  MAIN_APP_STORE_URL: 'https://play.google.com/store/apps/details?id=zir.uduvizedav',
  /** Where the browser build finds the sandbox's cameras. */
  SANDBOX_CAMERA_URL: '',

  /** Over-the-air updates; without an address a build takes none. */
  UPDATE_URL: '',
  UPDATE_PROJECT_ID: '',
  /** Path of the certificate that their signatures are checked against. */
  UPDATE_CERTIFICATE: './certificates/certificate.pem',

  /** Hosts whose links open the app; short links redirect to the web app's. */
  WEB_APP_DOMAIN: 'app.marsolv.example',
  SHORT_LINK_DOMAIN: 'go.marsolv.example',

  /** Keys of the map's provider. Without one Android's map stays empty, and an iPhone shows its own. */
  ANDROID_MAPS_KEY: '',
  IOS_MAPS_KEY: '',

  /** Words in the hosts of the web portal's "blue" environment, and of further portals that count as blue. */
  BLUE_HOST_WORDS: 'blue.marsolv,beta.marsolv,next.marsolv,blue.ortex,blue.zelt,localhost',
  FURTHER_BLUE_HOST_WORDS: 'fleet.marsolv,0.0.0.0',

  FRESHCHAT_APP_ID: '',
  FRESHCHAT_APP_KEY: '',
  FRESHCHAT_DOMAIN: '',
  /** Of the push service. It wins over the next three, of which each build takes its own. */
  ONESIGNAL_APP_ID: '',
  MARSOLV_ONESIGNAL_APP_ID: '',
  ORTEX_ONESIGNAL_APP_ID: '',
  ZELT_ONESIGNAL_APP_ID: '',
  /** Where the browser build listens for the sandbox's pushes. */
  SANDBOX_PUSH_URL: '',
  /** Where it gets the tiles of its maps. */
  SANDBOX_GROUND_URL: '',
  SENTRY_DSN: '',
  MIXPANEL_TOKEN: '',

  /** Account ids that the back end gave the partner makers; text, because as numbers they lose digits. */
  RUDVALEN_ID: '617025595422801920',
  ZELT_MOTORS_ID: '1339218897210966016',
  VOZ_OEM_ID: '809089127155761152',
  /** Accounts under this parent see no outage banner that carries a link. */
  OUTAGE_BANNER_EXCLUDED_PARENT_ID: '',
  /** The account that a job runs for when its input names none; the user's own when empty. */
  DEFAULT_JOB_ACCOUNT_ID: '',

  /** Support contacts; the back end's own, where it names one, wins. */
  COMMAND_CENTER_EMAIL: 'support@marsolv.example',
  COMMAND_CENTER_PHONE_NUMBER: '+91 20 5550 0100',
  ORTEX_SUPPORT_EMAIL: 'support@ortex.example',
  ORTEX_SUPPORT_PHONE: '+91 20 5550 0200',
  ZELT_SUPPORT_EMAIL: 'support@zelt.example',
  ZELT_SUPPORT_PHONE: '+91 20 5550 0300',

  /** An announced outage, in milliseconds since the epoch; meanwhile the subscription strip leaves the status bar alone. */
  OUTAGE_INFO_START_TIME: '1715625000000',
  OUTAGE_INFO_END_TIME: '1715682600000',
  /** Rupees that it costs to reactivate a cancelled subscription. */
  SUBSCRIPTION_RENEWAL_CHARGE: '4200',
  SIM_REACTIVATION_CHARGE: '500',
  FIELD_ENGINEER_VISIT_CHARGE: '500',
  COURIER_CHARGE: '400',
  /** The billing system's sales person for an account that names none. */
  DEFAULT_SALESPERSON_ID: '460000000011001',
  /** A build whose `BASE_URL` is this numbers its estimates itself. */
  TEST_DEPLOYMENT_URL: 'https://api.test.marsolv.example/',
  /** Whom to turn to about a renewal that is paid offline. */
  RENEWAL_PHONE: '+91 20 5550 0400',
  RENEWAL_PHONE_TO_DIAL: '02055500400',
  RENEWAL_EMAIL: 'renewals@marsolv.example',
  /** The gateway's hosted payment button; the script's address must be https. */
  PAYMENT_BUTTON_SCRIPT_URL: '',
  PAYMENT_BUTTON_ID: '',
  /** Where the browser build finds the sandbox's payment gateway. */
  SANDBOX_GATEWAY_URL: '',
  /** Shows how to enable and disable vehicles. */
  SUBSCRIPTION_DEMO_VIDEO_URL: 'https://www.marsolv.example/videos/subscriptions',

  /** E-mail addresses, joined by ",", of people who need no hints on how to use the app. */
  POWER_USER_EMAILS: '',

  TERMS_URL: 'https://www.marsolv.example/terms',
  REFUND_POLICY_URL: 'https://www.marsolv.example/refunds',
} as const;

type SettingName = keyof typeof DEFAULT_SETTINGS;
export type Settings = Readonly<Record<SettingName, string>>;

/** The settings that a set of variables gives, each falling back to its default. */
export function readSettings(variables: Readonly<Record<string, string | undefined>>): Settings {
  const names = Object.keys(DEFAULT_SETTINGS) as SettingName[];
  return Object.fromEntries(
    names.map((name) => [name, variables[name] ?? DEFAULT_SETTINGS[name]]),
  ) as Settings;
}
