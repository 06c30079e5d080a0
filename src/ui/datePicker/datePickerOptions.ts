/** The period that the picker hands back, in milliseconds. */
export interface DateRangeValue {
  startTime: number;
  endTime: number;
  /** Its name for display. */
  timeString: string;
}

/** The period that an opener shows now; 0 counts as missing. */
export interface PassedTime {
  startTime?: number | Date | null;
  endTime?: number | Date | null;
}

export interface DatePickerOptions {
  /** The picker has one layout and shows it for every variant. */
  variant?: string;
  /** Offers clock times too. */
  timeEnabled?: boolean;
  /** A tab for the custom range in place of the section under the tabs. */
  customTabEnabled?: boolean;
  /** No range ends after the moment of Submit. */
  futureDisabled?: boolean;
  disableDay?: boolean;
  passedTime?: PassedTime | null;
}

export interface DatePickerParams extends DatePickerOptions {
  onValueChange: (value: DateRangeValue) => void;
}
