import { AppBar } from './map/AppBar';
import { FitToScreenButton } from './map/FitToScreenButton';
import { HistoryVehicleMarker } from './map/HistoryVehicleMarker';
import { IncidentsMarker } from './map/IncidentMarker';
import { MapViewComponent } from './map/MapViewComponent';
import { StartEndMarkers } from './map/StartEndMarkers';
import { ActivePolyline, TrackPolyline } from './map/trackLines';
import { ModesPolyline } from './modes/ModesPolyline';
import { Multimodes } from './modes/Multimodes';
import { MultimodesLoading } from './modes/MultimodesLoading';
import { ControlPanel } from './panel/ControlPanel';
import { DatePickerBar } from './panel/DatePickerBar';
import { BottomsheetContainer } from './sheet/BottomsheetContainer';

/** The pieces of the replay, under the names by which a map mounts them. */
export const mapHistoryIndex = {
  ActivePolyline,
  Appbar: AppBar,
  Bottomsheet: BottomsheetContainer,
  ControlPanel,
  DatePicker: DatePickerBar,
  FitToScreenButton,
  IncidentsOnMap: IncidentsMarker,
  MapView: MapViewComponent,
  ModesPolyline,
  Multimodes,
  MultimodesLoading,
  StartEndMarkers,
  TrackPolyline,
  VehicleMarker: HistoryVehicleMarker,
};
