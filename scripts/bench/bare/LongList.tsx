import { registerRootComponent } from 'expo';
import { BareCards, type BareVehicle } from './BareCards';

/** The vehicles that the app has listed; `npm run bench` puts them into the page. */
declare const listedVehicles: BareVehicle[];

registerRootComponent(() => <BareCards vehicles={listedVehicles} />);
