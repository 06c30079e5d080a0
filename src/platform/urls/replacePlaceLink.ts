const PLACE_LINK = /^geo:[^?]*\?q=(-?[\d.]+),(-?[\d.]+)(?:\((.*)\))?$/s;

/** A web address bears less than a "geo:" link: no blanks, no foreign letters. What is encoded already stays. */
const encodeRest = (label: string) => label.replace(/[^%]+/g, encodeURIComponent);

const MAPS = {
  iphone: (lat: string, lng: string, label: string) => `https://maps.apple.com/?ll=${lat},${lng}&q=${label}`,
  browser: (lat: string, lng: string) => `https://www.openstreetmap.org/?mlat=${lat}&mlon=${lng}&zoom=16`,
};

/** Only Android has an app for "geo:" links: elsewhere they become a link to a map. Other addresses stay. */
export function replacePlaceLink(url: string, system: keyof typeof MAPS): string {
  const [, lat, lng, label] = PLACE_LINK.exec(url) ?? [];
  return lat && lng ? MAPS[system](lat, lng, label ? encodeRest(label) : `${lat},${lng}`) : url;
}
