import type { ImageSource } from 'expo-image';
import { ASSETS_URL } from '@/core/env/constants';
import { isOrtexBuild, isZeltBuild } from '@/core/env/variants';

type Logo = ImageSource | number;

export interface LogoSet {
  big: Logo;
  small: Logo;
  hex: Logo;
  /** Shipped with the app, so that it shows before anything has been fetched. */
  bigRequired: Logo;
}

const remote = (file: string): ImageSource => ({ uri: `${ASSETS_URL}logos/${file}` });

export function getLogos(): LogoSet {
  if (isOrtexBuild) {
    const logo = require('@assets/images/ortex-logo.png');
    return { big: remote('marsolv.png'), small: remote('ortex-hexagon.png'), hex: logo, bigRequired: logo };
  }
  if (isZeltBuild) {
    return {
      big: remote('zelt-brand.png'),
      small: remote('zelt-brand.png'),
      hex: remote('zelt.png'),
      bigRequired: require('@assets/images/zelt-logo.png'),
    };
  }
  return {
    big: remote('marsolv.png'),
    small: remote('marsolv-hexagon.png'),
    hex: remote('marsolv-trademark.png'),
    bigRequired: require('@assets/images/marsolv-logo.png'),
  };
}

/** Of the logo in the drawer's panel. */
export function getSize(): { width: number; height: number } {
  if (isOrtexBuild) return { width: 200, height: 40 };
  return isZeltBuild ? { width: 140, height: 60 } : { width: 160, height: 50 };
}
