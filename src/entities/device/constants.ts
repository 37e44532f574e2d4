import type {DeviceCategoryEnum} from '@/shared/api';

/** The categories of whose programs the cloud keeps a history. */
export const DEVICES_WITH_HISTORY: DeviceCategoryEnum[] = [
  'KETTLE',
  'MULTICOOKER',
  'MULTIKITCHEN',
  'MULTIBAKER',
  'OVEN',
  'COFFEE',
];

/** The models that a gateway phone may manage. */
export const GATEWAY_AVAILABLE_DEVISES = [
  ['QAX-TWE415', 'QAX-TWE416', 'QAX-TWE417'],
  ['VT-A310V', 'VT-A320V', 'VT-A330V', 'VT-A340V', 'VT-A370V'],
  ['VT-E410V', 'VT-E420V', 'VT-E430V', 'VT-E440V', 'VT-E450V'],
  ['QAX-PBN531', 'QAX-PBN532', 'QAX-PBN533', 'QAX-PBN534', 'QAX-PBN535'],
  ['HVN-P510V', 'HVN-P520V', 'HVN-P530V'],
  ['HVJ-U610V'],
  ['QAX-HTP641'],
  ['LZP-C710V', 'LZP-C720V'],
  ['GW-H820V'],
  ['QAX-DWY751'],
].flat();
