import type { Action } from '@reduxjs/toolkit';
import { asFailure, messageOf } from '@/core/http/failure';
import { latest } from '@/core/store/workers';
import { failureText } from '@/features/data/vehicle/failureText';
import {
  MODAL_CONSTANTS,
  setModalData,
  setModalState,
} from '@/features/services/uiState/modal/state/modalActions';
import { setSnackbarObj } from '@/features/services/uiState/state/snackbar';
import { type SnackbarObj, snackbarMessageGenerator } from '@/ui/controls/snackbarMessage';
import type { SpecConfigValues } from '../types';
import { createSpecConfigAPI, registerSpecsAPI, type SpecConfigRequest, updateSpecsAPI } from './changes';
import { createSpecConfigAction } from './detailsState';
import * as actions from './formActions';
import { mapOf } from './updateIn';

const notice = (severity: SnackbarObj['severity'], message: string, autoHideDuration: number) =>
  setSnackbarObj(
    snackbarMessageGenerator({
      severity,
      message,
      autoHideDuration,
      anchorOrigin: { vertical: 'bottom', horizontal: 'right' },
    }),
  );

interface Saving {
  request: typeof updateSpecsAPI;
  /** Where the answer has what was saved. */
  field: 'specs' | 'result';
  success: (specs: unknown) => Action;
  failed: (error: unknown) => Action;
  message: string;
}

const savingWorker = (
  start: Parameters<typeof latest>[0],
  { request, field, success, failed, message }: Saving,
) =>
  latest(start, async (_, { dispatch, getState }) => {
    try {
      const answer = await request({ body: mapOf(getState().specs?.addSpecsForm?.specsFinalObject) });
      if (!answer[field]) throw new Error('The answer holds no specification');
      dispatch(success(answer[field]));
      dispatch(notice('success', message, 5000));
    } catch (failure) {
      const reason = asFailure<{ errmsg: string }>(failure).errmsg || messageOf(failure) || String(failure);
      dispatch(notice('error', reason, 5000));
      dispatch(failed(failure));
    }
  });

export const registerSpecsSaga = savingWorker(actions.registerSpecs, {
  request: registerSpecsAPI,
  field: 'specs',
  success: actions.registerSpecsSuccess,
  failed: actions.registerSpecsFailed,
  message: 'Specifications Successfully Registered.',
});

export const updateSpecsSaga = savingWorker(actions.updateSpecs, {
  request: updateSpecsAPI,
  field: 'result',
  success: actions.updateSpecsSuccess,
  failed: actions.updateSpecsFailed,
  message: 'Specifications Successfully Updated.',
});

export const convertStringToJson = (text: string): unknown => JSON.parse(text);

const AMOUNTS = ['sensor_calibration_tank_capacity', 'consumption_reset_lower_bound'] as const;

function configsOf(values: SpecConfigValues): SpecConfigRequest['configs'] {
  const { scale_params, is_json, allow_code_clear } = values;
  const configs: SpecConfigRequest['configs'] = [];
  if (scale_params) {
    const value = is_json ? convertStringToJson(String(scale_params)) : scale_params;
    configs.push({ section: 'fuel_algo', name: 'scale_params', value });
  }
  for (const name of AMOUNTS) {
    const amount = Number(values[name]);
    if (values[name])
      configs.push({ section: 'fuel_algo', name, value: Number.isNaN(amount) ? null : amount });
  }
  if (allow_code_clear)
    configs.push({ section: 'allow_code_clear', value: { value: allow_code_clear === 'yes' } });
  return configs;
}

export const createSpecConfigSaga = latest(
  createSpecConfigAction,
  async ({ body }, { dispatch, getState }) => {
    const modalId = MODAL_CONSTANTS.EDIT_SPEC_CONFIG_MODAL_ID;
    try {
      const specification_id = mapOf(getState().modal?.[modalId]?.data).id;
      await createSpecConfigAPI({ configs: configsOf(body ?? {}), specification_id });
      dispatch(notice('success', 'Spec Config Saved Successfully', 3000));
      dispatch(setModalData(modalId, {}));
      dispatch(setModalState(modalId, false));
    } catch (failure) {
      dispatch(notice('error', failureText(failure, 'Some Error Occured.'), 3000));
    }
  },
);
