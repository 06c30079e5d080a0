/** The builds of the operator's trackers and cameras. */
export const HARDWARE_CONFIGS = [
  { id: 'hw-1', generation: 'Gen 3', version: '1.2', device_model: 'Tracker', is_aux: false },
  { id: 'hw-2', generation: 'Gen 4', version: '2.0', device_model: 'Tracker', is_aux: false },
  { id: 'hw-3', generation: 'Gen 1', version: '1.0', device_model: 'Camera', is_aux: true },
].map((config) => ({ ...config, device_model_id: config.device_model.toLowerCase(), hardware_changes: [] }));

const partOf = (code: string, description: string, price: number, count: number) =>
  new Map<string, unknown>([
    ['ihw_component.marsolv_part_code', code],
    ['ihw_component.description', description],
    ['live_ihw_component.last_purchase_price', price],
    ['live_ihw_component.avg_cost', price],
    ['live_ihw_component.count', count],
  ]);

/** What the main store holds, by the columns of a dashboard query. */
export const HARDWARE_PARTS = [
  partOf('CBL-016', 'Diagnostic cable, 16 pins', 420, 310),
  partOf('CBL-009', 'Diagnostic cable, 9 pins', 510, 124),
  partOf('ANT-001', 'Satellite antenna', 260, 78),
];

/** What a tracker's two controllers can run, the oldest first. */
export const FIRMWARE = { stm: ['4.1.0', '4.2.3'], m66: ['2.7', '2.9'] };

export const CONNECTORS = [
  { id: 'ccs2', name: 'CCS 2', current: 'dc' },
  { id: 'gbt', name: 'GB/T', current: 'dc' },
  { id: 'type2', name: 'Type 2', current: 'ac' },
];
