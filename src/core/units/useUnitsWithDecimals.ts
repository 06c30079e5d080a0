import { useContext } from 'react';
import { UnitsContext } from './UnitsProvider';

/** The functions through which screens print quantities. */
export const useUnitsWithDecimals = () => useContext(UnitsContext).formatter;
