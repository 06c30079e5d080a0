import { specLabel } from '@/core/format/text';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { type Case, caseReducer, casesOf } from '@/core/store/caseReducer';
import { failureAction, flatAction } from '@/core/store/flatAction';
import type { AllSpecsOptions, Choice, Connector, Fields, HwConfigOptions, SpecCriteria } from '../types';

/** What specifications are made of. All look-ups share one status with the account's list. */
export interface CataloguesState {
  loading?: boolean;
  loaded?: boolean;
  error?: unknown;
  hwConfigList?: Fields[] | null;
  hwPartList?: unknown;
  allSpecs?: unknown;
  manufacturersList?: Fields[] | null;
  vehicleTypes?: Choice[];
  emissionStandards?: Choice[];
  connectorTypes?: Connector[] | null;
}

export type HwConfigsAnswer = ResponseEnvelope<Fields[] | null>;
export type ManufacturersAnswer = ResponseEnvelope<{ Manufacturers?: Fields[] | null } | null>;
export type EmissionStandards = Choice[] | Record<string, Choice> | null;
export type Connectors = { data?: Connector[] | null } | null;

const withOptions = (options?: HwConfigOptions) => ({ options });

export const getHwConfigList = flatAction('GET_HW_CONFIG_LIST', withOptions);
export const getHwConfigListSuccess = flatAction(
  'GET_HW_CONFIG_LIST_SUCCESS',
  (hwConfigList: HwConfigsAnswer) => ({
    hwConfigList,
  }),
);
export const getHwConfigListFailed = failureAction('GET_HW_CONFIG_LIST_FAILED');

export const getHwPartList = flatAction('GET_HW_PART_LIST', withOptions);
export const getHwPartListSuccess = flatAction(
  'GET_HW_PART_LIST_SUCCESS',
  (hwPartList: ResponseEnvelope) => ({
    hwPartList,
  }),
);
export const getHwPartListFailed = failureAction('GET_HW_PART_LIST_FAILED');

export const getManufacturersList = flatAction('GET_MANUFACTURERS_LIST');
export const getManufacturersListSuccess = flatAction(
  'GET_MANUFACTURERS_LIST_SUCCESS',
  (manufacturersList: ManufacturersAnswer) => ({ manufacturersList }),
);
export const getManufacturersListFailed = failureAction('GET_MANUFACTURERS_LIST_FAILED');

export const getAllSpecifications = flatAction(
  'GET_ALL_SPECIFICATIONS',
  (body: SpecCriteria = {}, options?: AllSpecsOptions) => ({ body, options }),
);
export const getAllSpecificationsSuccess = flatAction(
  'GET_ALL_SPECIFICATIONS_SUCCESS',
  (allSpecifications: unknown) => ({ allSpecifications }),
);
export const getAllSpecificationsFailed = failureAction('GET_ALL_SPECIFICATIONS_FAILED');

export const getVehicleTypes = flatAction('GET_VEHICLE_TYPES');
export const getVehicleTypesSuccess = flatAction(
  'GET_VEHICLE_TYPES_SUCCESS',
  (vehicleTypes?: Fields | null) => ({
    vehicleTypes,
  }),
);
export const getVehicleTypesFailed = failureAction('GET_VEHICLE_TYPES_FAILED');

export const getEmissionStandards = flatAction('GET_EMISSION_STANDARDS');
export const getEmissionStandardsSuccess = flatAction(
  'GET_EMISSION_STANDARDS_SUCCESS',
  (emissionStandards?: EmissionStandards) => ({ emissionStandards }),
);
export const getEmissionStandardsFailed = failureAction('GET_EMISSION_STANDARDS_FAILED');

export const getAllConnectors = flatAction('GET_ALL_CONNECTORS');
export const getAllConnectorsSuccess = flatAction(
  'GET_ALL_CONNECTORS_SUCCESS',
  (connectorTypes?: Connectors) => ({
    connectorTypes,
  }),
);
export const getAllConnectorsFailed = failureAction('GET_ALL_CONNECTORS_FAILED');

export const LOADING = { loading: true, loaded: false, error: null };
export const DONE = { loading: false, loaded: true, error: null };
export const failedWith = (error: unknown) => ({ loading: false, loaded: false, error });

const on = casesOf<CataloguesState>();

type Creator = Parameters<typeof on>[0];

function lookUpCases(
  start: Creator,
  failed: Creator,
  [type, store]: Case<CataloguesState>,
): Case<CataloguesState>[] {
  return [
    on(start, () => LOADING),
    on(failed, (_, action) => failedWith('error' in action ? action.error : undefined)),
    [type, (state, action) => ({ ...store(state, action), ...DONE })],
  ];
}

const LOOK_UPS = [
  lookUpCases(
    getHwConfigList,
    getHwConfigListFailed,
    on(getHwConfigListSuccess, (_, { hwConfigList }) => ({ hwConfigList: hwConfigList.result })),
  ),
  lookUpCases(
    getHwPartList,
    getHwPartListFailed,
    on(getHwPartListSuccess, (_, { hwPartList }) => ({ hwPartList: hwPartList.result })),
  ),
  lookUpCases(
    getManufacturersList,
    getManufacturersListFailed,
    on(getManufacturersListSuccess, (_, { manufacturersList }) => ({
      manufacturersList: manufacturersList.result?.Manufacturers,
    })),
  ),
  lookUpCases(
    getAllSpecifications,
    getAllSpecificationsFailed,
    on(getAllSpecificationsSuccess, (_, { allSpecifications }) => ({ allSpecs: allSpecifications })),
  ),
  lookUpCases(
    getVehicleTypes,
    getVehicleTypesFailed,
    on(getVehicleTypesSuccess, (_, { vehicleTypes }) => ({
      vehicleTypes: Object.entries(vehicleTypes ?? {}).map(([code, value]) => ({
        display: specLabel(code),
        value,
      })),
    })),
  ),
  lookUpCases(
    getEmissionStandards,
    getEmissionStandardsFailed,
    on(getEmissionStandardsSuccess, (_, { emissionStandards }) => ({
      emissionStandards: Object.values(emissionStandards ?? {}).map(({ display, value }) => ({
        display,
        value,
      })),
    })),
  ),
  lookUpCases(
    getAllConnectors,
    getAllConnectorsFailed,
    on(getAllConnectorsSuccess, (_, { connectorTypes }) => ({ connectorTypes: connectorTypes?.data })),
  ),
];

export const cataloguesReducer = caseReducer<CataloguesState>({}, LOOK_UPS.flat());
