/*
 * Keeps the state of the subscription screens: counts per status, the paged list, the picker with
 * its selection, the cancellation form and the undoing of a cancellation. Most requests follow one
 * pattern: an action sets `loading`, and a second one brings the data or the error. Two fields
 * reach across the sections: `askedToCancel` remembers the ids in a cancellation, and `changes`
 * tells readers that their rows may be outdated. The selectors at the end return one section each
 * and also work while the store has no such state.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { CountryCode } from 'libphonenumber-js/min';
import type { ResponseEnvelope } from '@/core/http/envelope';
import type { Paging } from '@/core/http/fetchAllPages';
import type { StoredPaging } from '@/core/shared/usePagination';
import type { AppState } from '@/core/store/appState';
import { sessionEnded } from '@/core/store/sessionEnded';
import { getPickableIds, type PickerFilter, type PickerType } from '../pickerRows';
import type {
  CancellationJob,
  CountQuery,
  SubscriptionItem,
  SubscriptionListQuery,
  SubscriptionStatusCount,
  VisibilityChange,
} from '../types';

export type VisibilityAction = 'enable' | 'disable';

export interface SubscriptionsState {
  count: {
    /** A count for the renewal selection leaves it true: see `selectIsListingCountLoading`. */
    loading: boolean;
    /**
     * Kept while the same account is counted again, so old figures can stay on view until the new
     * ones arrive.
     */
    data: SubscriptionStatusCount[] | null;
    error: unknown;
    fetchType: 'listing' | 'selection';
    /** Whose counts these are. */
    accountId?: string | null;
  };
  subsList: {
    loading: boolean;
    data: SubscriptionItem[] | null;
    error: unknown;
    /**
     * Null from the moment a first page is asked for until it has come. `getSubscriptionsFailed`
     * relies on this.
     */
    paging: Paging | null;
    /** What was asked for last, each joined by ",". */
    accountIds?: string;
    statuses?: string;
  };
  manageVehicles: {
    /** Ids of targets in the enable/disable dialog, ids of subscriptions in the cancel dialog. */
    list: string[];
    /**
     * A flag of its own, not worked out from `list`; whoever changes one must see to the other.
     */
    selectAllEnabled: boolean;
    showConfirmationDialog: boolean;
    confirmationType: VisibilityAction;
    loading: boolean;
    error: unknown;
    /** Stays true until the next request. */
    successful: boolean;
  };
  searchList: {
    loading: boolean;
    data: SubscriptionItem[] | null;
    error: unknown;
    /**
     * Survives each new search, since the search actions spread the old section.
     */
    currentFilter: PickerFilter;
  };
  /**
   * Form and request share this section. The request actions spread the old values, so what was
   * typed is still there after a failure.
   */
  cancelSubscriptions: {
    alsoDisableVehicles: boolean;
    cancelReason: string;
    cancelComment: string;
    contactInfo: {
      /** The dialling prefix, with its "+". */
      countryNumber: string;
      email: string;
      phoneNo: string;
      countryCode: CountryCode;
      showValidation: boolean;
    };
    loading: boolean;
    data: ResponseEnvelope | null;
    error: unknown;
  };
  /**
   * Has no `error` field: a failed attempt shows only as `loading: false` with no data.
   */
  revertCancelSubscriptions: { loading: boolean; data: ResponseEnvelope | null };
  /**
   * Ids of the subscriptions that the person has asked to cancel, unless the back end has refused. Its own records may
   * tell of it much later.
   */
  askedToCancel: readonly string[];
  /** Grows with each change that the back end has, or may have, carried out: whatever shows subscriptions reads them anew. */
  changes: number;
}

declare module '@/core/store/appState' {
  interface AppState {
    subscriptions?: SubscriptionsState;
  }
}

/**
 * Also the state after a session ends and the fallback of the selectors, so it must hold no data
 * of an account.
 */
const initialState: SubscriptionsState = {
  count: { loading: false, data: null, error: null, fetchType: 'listing' },
  subsList: { loading: false, data: null, error: null, paging: null },
  manageVehicles: {
    list: [],
    selectAllEnabled: false,
    showConfirmationDialog: false,
    confirmationType: 'disable',
    loading: false,
    error: null,
    successful: false,
  },
  searchList: { loading: false, data: null, error: null, currentFilter: 'all' },
  cancelSubscriptions: {
    alsoDisableVehicles: false,
    cancelReason: '',
    cancelComment: '',
    contactInfo: { countryNumber: '+91', email: '', phoneNo: '', countryCode: 'IN', showValidation: false },
    loading: false,
    data: null,
    error: null,
  },
  revertCancelSubscriptions: { loading: false, data: null },
  askedToCancel: [],
  changes: 0,
};

/**
 * Both fields may be missing or null; a page without `data` adds no rows.
 */
interface Page {
  data?: SubscriptionItem[] | null;
  paging?: StoredPaging | null;
}

/** The back end may send its figures as texts, and the page after "1" is not "11". */
const inNumbers = (paging: StoredPaging): Paging => ({
  ...paging,
  pnum: Number(paging.pnum ?? paging.pageNumber),
  psize: Number(paging.psize ?? paging.pageSize),
  total: Number(paging.total),
});

/**
 * Redux Toolkit runs these cases on an Immer draft, so assigning to a nested object is enough. A
 * section that is replaced as a whole must be set on `state` itself: assigning to a destructured
 * name would change nothing.
 */
const slice = createSlice({
  name: 'subscriptions',
  initialState,
  reducers: {
    getSubscriptionsCount({ count }, { payload }: PayloadAction<CountQuery>) {
      // Must come before `accountId` is overwritten. The figures of another account go at once,
      // while a recount for the same one keeps them.
      if (payload.accountId !== count.accountId) count.data = null;
      count.accountId = payload.accountId;
      count.fetchType = payload.useForSelection ? 'selection' : 'listing';
      count.loading = true;
      count.error = null;
    },
    getSubscriptionsCountSuccess({ count }, { payload }: PayloadAction<SubscriptionStatusCount[]>) {
      count.loading = false;
      count.data = payload;
    },
    // Leaves `data` alone, so after a failed recount the earlier figures of the same account
    // remain beside the error.
    getSubscriptionsCountFailed({ count }, { payload }: PayloadAction<unknown>) {
      count.loading = false;
      count.error = payload;
    },

    getSubscriptions({ subsList }, { payload }: PayloadAction<SubscriptionListQuery>) {
      // Queries are compared as joined texts: `['1', '2']` becomes "1,2". Order counts, so `['2',
      // '1']` is another query, and so is an empty list compared with a missing one.
      const [accountIds, statuses] = [payload.accountIds?.join(), payload.status?.join()];
      // Should this request fail, the rows of another query must not pass for its answer.
      if (accountIds !== subsList.accountIds || statuses !== subsList.statuses)
        Object.assign(subsList, { accountIds, statuses, data: null });
      // The first page begins the list anew: until it has come, there is no next one to ask for.
      if ((payload.pnum ?? 1) === 1) subsList.paging = null;
      subsList.loading = true;
      subsList.error = null;
    },
    getSubscriptionsSuccess({ subsList }, { payload }: PayloadAction<Page>) {
      const paging = payload.paging ? inNumbers(payload.paging) : null;
      // The first page replaces the rows and a later one is added to them. With 20 rows held, a
      // page 2 of 20 gives 40, while a page 1 of 20 leaves 20. The comparison with 1 works because
      // `inNumbers` has already turned a "1" into a number.
      const held = paging?.pnum === 1 ? [] : (subsList.data ?? []);
      subsList.data = [...held, ...(payload.data ?? [])];
      subsList.paging = paging;
      subsList.loading = false;
    },
    // When page 3 fails, `paging` still describes page 2, so the rows stay and the same page can
    // be asked for again. When page 1 fails, `getSubscriptions` has already set `paging` to null.
    getSubscriptionsFailed({ subsList }, { payload }: PayloadAction<unknown>) {
      subsList.loading = false;
      subsList.error = payload;
      // If the first page has failed, drop the old rows too: they may be outdated.
      if (!subsList.paging) subsList.data = null;
    },

    // The query isn't stored. The old rows go at once, so a running or failed search shows none
    // from the search before.
    getSearchItems(state, _action: PayloadAction<SubscriptionListQuery>) {
      state.searchList = { ...state.searchList, loading: true, data: null, error: null };
    },
    getSearchItemsSuccess(state, { payload }: PayloadAction<Pick<Page, 'data'>>) {
      state.searchList = { ...state.searchList, loading: false, data: payload.data ?? null, error: null };
    },
    getSearchItemsFailed(state, { payload }: PayloadAction<unknown>) {
      state.searchList = { ...state.searchList, loading: false, data: null, error: payload };
    },
    // Changes the chip alone: ids that were picked under another chip stay in
    // `manageVehicles.list`.
    setCurrentSubscriptionFilter({ searchList }, { payload }: PayloadAction<PickerFilter>) {
      searchList.currentFilter = payload;
    },

    setUpdateList(
      { manageVehicles },
      { payload: { shouldEnable, vehicleId } }: PayloadAction<{ shouldEnable: boolean; vehicleId?: string }>,
    ) {
      // An item may have no id to pick, and an undefined entry must not get into the list.
      if (!vehicleId) return;
      // Adding doesn't look for duplicates, but removing takes out every copy of the id.
      if (shouldEnable) manageVehicles.list.push(vehicleId);
      else manageVehicles.list = manageVehicles.list.filter((id) => id !== vehicleId);
    },
    toggleEnabledOnAllItems(
      { manageVehicles, searchList: { data, currentFilter } },
      { payload: { status, type } }: PayloadAction<{ status: VisibilityAction; type?: PickerType }>,
    ) {
      // Replaces the whole selection instead of adding to it. Without a `type`, `getPickableIds`
      // collects target ids: items with the targets "a", "a" and "b" give `['a', 'b']`. Before a
      // search has brought rows, the result is empty.
      manageVehicles.list = status === 'enable' ? getPickableIds(data ?? [], currentFilter, type) : [];
    },
    // Sets the flag only; the ids come from `toggleEnabledOnAllItems`.
    setSelectAllEnabled({ manageVehicles }, { payload }: PayloadAction<boolean>) {
      manageVehicles.selectAllEnabled = payload;
    },
    setConfirmationDialog({ manageVehicles }, { payload }: PayloadAction<boolean>) {
      manageVehicles.showConfirmationDialog = payload;
    },
    setConfirmationType({ manageVehicles }, { payload }: PayloadAction<VisibilityAction>) {
      manageVehicles.confirmationType = payload;
    },
    // Clears `successful`, so the success of an earlier change can't be taken for that of this
    // one.
    updateVehicleVisiblity(state, _action: PayloadAction<VisibilityChange>) {
      state.manageVehicles = { ...state.manageVehicles, loading: true, error: null, successful: false };
    },
    updateVehicleVisiblitySuccess(state) {
      state.changes += 1;
      state.manageVehicles = { ...state.manageVehicles, loading: false, error: null, successful: true };
    },
    // The selection in `list` is kept, and `changes` doesn't grow.
    updateVehicleVisiblityFailed(state, { payload }: PayloadAction<unknown>) {
      state.manageVehicles = { ...state.manageVehicles, loading: false, error: payload, successful: false };
    },

    setAlsoDisableVehicles({ cancelSubscriptions }, { payload }: PayloadAction<boolean>) {
      cancelSubscriptions.alsoDisableVehicles = payload;
    },
    setCancelReason({ cancelSubscriptions }, { payload }: PayloadAction<string>) {
      cancelSubscriptions.cancelReason = payload;
    },
    setCancelComment({ cancelSubscriptions }, { payload }: PayloadAction<string>) {
      cancelSubscriptions.cancelComment = payload;
    },
    // The prefix and the country code are set by separate actions. Nothing here keeps them in
    // step, so a new country needs both, as "+91" goes with "IN" at the start.
    setFeedbackCountry({ cancelSubscriptions }, { payload }: PayloadAction<string>) {
      cancelSubscriptions.contactInfo.countryNumber = payload;
    },
    setFeedbackCountryCode({ cancelSubscriptions }, { payload }: PayloadAction<CountryCode>) {
      cancelSubscriptions.contactInfo.countryCode = payload;
    },
    setFeedbackEmail({ cancelSubscriptions }, { payload }: PayloadAction<string>) {
      cancelSubscriptions.contactInfo.email = payload;
    },
    setFeedbackPhone({ cancelSubscriptions }, { payload }: PayloadAction<string>) {
      cancelSubscriptions.contactInfo.phoneNo = payload;
    },
    setFeedbackValidation({ cancelSubscriptions }, { payload }: PayloadAction<boolean>) {
      cancelSubscriptions.contactInfo.showValidation = payload;
    },
    // Clears the outcome of the request and the choice to disable vehicles too. The reason, the
    // comment and the contact details stay, including `showValidation`, which has its own action.
    resetCancelSubscriptions(state) {
      const cleared = { loading: false, data: null, error: null, alsoDisableVehicles: false };
      state.cancelSubscriptions = { ...state.cancelSubscriptions, ...cleared };
    },
    cancelSubscriptions(state, { payload }: PayloadAction<CancellationJob>) {
      // The ids are noted when the request starts, before any answer. With "a" already noted, a
      // job for "b" and "c" gives "a", "b", "c".
      state.askedToCancel = [...state.askedToCancel, ...payload.input.item_ids];
      state.cancelSubscriptions = {
        ...state.cancelSubscriptions,
        loading: true,
        data: null,
        error: null,
      };
    },
    // Doesn't raise `changes`; `subscriptionsChanged` is there for that.
    cancelSubscriptionsSuccess(state, { payload: data }: PayloadAction<ResponseEnvelope>) {
      state.cancelSubscriptions = { ...state.cancelSubscriptions, loading: false, data, error: null };
    },
    // Leaves `askedToCancel` as it is, because an error alone doesn't take the ids back. That
    // takes a `cancellationDropped`.
    cancelSubscriptionFailed(state, { payload: error }: PayloadAction<unknown>) {
      state.cancelSubscriptions = { ...state.cancelSubscriptions, loading: false, data: null, error };
    },
    /** They run on: the back end has refused to cancel them, or has taken the cancellation back. */
    cancellationDropped(state, { payload: ids }: PayloadAction<readonly string[]>) {
      // Takes out every copy of the given ids and ignores those that aren't noted.
      state.askedToCancel = state.askedToCancel.filter((id) => !ids.includes(id));
    },

    // Only `loading` changes here, so the answer to an earlier attempt stays until this one ends.
    revertCancelSubscriptions(state, _action: PayloadAction<{ itemIds: string[] }>) {
      state.revertCancelSubscriptions.loading = true;
    },
    // Leaves `askedToCancel` alone: the ids leave it through `cancellationDropped`.
    revertCancelSubscriptionsSuccess(state, { payload }: PayloadAction<ResponseEnvelope>) {
      state.changes += 1;
      state.revertCancelSubscriptions = { loading: false, data: payload };
    },
    revertCancelSubscriptionFailed(state, _action: PayloadAction<unknown>) {
      state.revertCancelSubscriptions = { loading: false, data: null };
    },

    // Raises the counter without touching the state of any request.
    subscriptionsChanged(state) {
      state.changes += 1;
    },
  },
  // Everything goes, the noted ids and the typed contact details included. `changes` returns to 0,
  // so a reader should look for a different value, not a greater one.
  extraReducers: (builder) => builder.addCase(sessionEnded, () => initialState),
});

export const subscriptionsReducer = slice.reducer;
export const {
  getSubscriptionsCount,
  getSubscriptionsCountSuccess,
  getSubscriptionsCountFailed,
  getSubscriptions,
  getSubscriptionsSuccess,
  getSubscriptionsFailed,
  getSearchItems,
  getSearchItemsSuccess,
  getSearchItemsFailed,
  setCurrentSubscriptionFilter,
  setUpdateList,
  toggleEnabledOnAllItems,
  setSelectAllEnabled,
  setConfirmationDialog,
  setConfirmationType,
  updateVehicleVisiblity,
  updateVehicleVisiblitySuccess,
  updateVehicleVisiblityFailed,
  setAlsoDisableVehicles,
  setCancelReason,
  setCancelComment,
  setFeedbackCountry,
  setFeedbackCountryCode,
  setFeedbackEmail,
  setFeedbackPhone,
  setFeedbackValidation,
  resetCancelSubscriptions,
  cancelSubscriptions,
  cancelSubscriptionsSuccess,
  cancelSubscriptionFailed,
  cancellationDropped,
  subscriptionsChanged,
  revertCancelSubscriptions,
  revertCancelSubscriptionsSuccess,
  revertCancelSubscriptionFailed,
} = slice.actions;

/**
 * The state is optional in `AppState`, hence the fallback. It is one constant object, so the
 * selectors return steady references in that case too.
 */
const sectionOf = ({ subscriptions }: AppState) => subscriptions ?? initialState;

/**
 * Immer keeps the reference of a section that an action didn't touch, so a component reading one
 * section through `useSelector` isn't rendered again for changes in another.
 */
export const selectCount = (state: AppState) => sectionOf(state).count;
export const selectSubsList = (state: AppState) => sectionOf(state).subsList;
export const selectManageVehicles = (state: AppState) => sectionOf(state).manageVehicles;
export const selectSearchList = (state: AppState) => sectionOf(state).searchList;
export const selectCancellation = (state: AppState) => sectionOf(state).cancelSubscriptions;

/**
 * Counts for the listing and for the renewal selection share one `loading` flag, so `fetchType`
 * has to tell them apart: while a "selection" count runs, this is false.
 */
export function selectIsListingCountLoading(state: AppState): boolean {
  const { loading, fetchType } = selectCount(state);
  return loading && fetchType === 'listing';
}
