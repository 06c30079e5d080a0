import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { EMAIL_FAILED, EMAIL_SENT } from './outcomes';

/** Addresses of a report's files. */
interface ExportObject {
  pdf?: string;
  xlsx?: string;
}

interface ReportGeneratorState {
  currentReport?: unknown;
  reports?: unknown;
  data?: unknown;
  error?: unknown;
  fetching?: boolean;
  fetched?: boolean;
  fetchingPdf?: boolean;
  exportObject?: ExportObject;
  executingEmailExport?: boolean;
  snackbar?: { open: boolean; msg?: string; type?: string };
}

const initialState: ReportGeneratorState = {};

const endEmailExport = (outcome: { msg: string; type: string }) => (state: ReportGeneratorState) => ({
  ...state,
  executingEmailExport: false,
  snackbar: { open: true, ...outcome },
});

/** Reports that a job generates. The operator's web portal mounts this state; the app only dispatches into it. */
const slice = createSlice({
  name: 'report-generator',
  initialState,
  reducers: {
    setExportObject: (state, { payload }: PayloadAction<ExportObject>) => ({
      ...state,
      fetchingPdf: false,
      exportObject: { ...state.exportObject, ...payload },
    }),
    setCurrentReport: (state, { payload }: PayloadAction<unknown>) => ({ ...state, currentReport: payload }),
    setAvailableReports: (state, { payload }: PayloadAction<unknown>) => ({ ...state, reports: payload }),
    getReportData: (state) => ({ ...state, fetching: true, exportObject: {} }),
    getPdfReport: (state) => ({ ...state, fetchingPdf: true }),
    emailExport: (state) => ({ ...state, executingEmailExport: true }),
    emailExportSuccess: endEmailExport(EMAIL_SENT),
    emailExportFailed: endEmailExport(EMAIL_FAILED),
    closeSnackbar: (state) => ({ ...state, snackbar: { ...state.snackbar, open: false } }),
    setReportData: (state, { payload }: PayloadAction<unknown>) => ({
      ...state,
      data: payload,
      fetching: false,
      fetched: true,
    }),
    setReportError: (state, { payload }: PayloadAction<unknown>) => ({
      ...state,
      data: {},
      fetching: false,
      fetched: true,
      error: payload,
      executingEmailExport: false,
    }),
    setReportFilters: (state) => state,
  },
});

export const reportGeneratorReducer = slice.reducer;
export const reportGeneratorActions = slice.actions;
