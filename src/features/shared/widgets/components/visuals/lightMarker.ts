/**
 * Shared by the bar and line charts as their default marker.
 */
export const LIGHT_MARKER = { markerColor: '#ddd', textColor: 'black', textSize: 15 };
