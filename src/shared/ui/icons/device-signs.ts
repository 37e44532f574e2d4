/** Appliances and what they do, drawn in lines 2 wide on a grid of 24. */
export const deviceSigns = {
  IconAutoFlow: 'M3 7h9a2.5 2.5 0 1 0-2.4-3.2M3 12h6M3 17h4M11 21l4.75-11L20.5 21M12.9 17h5.7',
  IconCalendarOutlineNotify:
    'M8 2v3M16 2v3M3 9h18M21 13V5a2 2 0 0 0-2-2H5a2 2 0 0 0-2 2v14a2 2 0 0 0 2 2h8M18 19a1 1 0 1 0 2 0a1 1 0 1 0-2 0',
  IconCleanerWayLeft:
    'M4.5 6h4A1.5 1.5 0 0 1 10 7.5v9A1.5 1.5 0 0 1 8.5 18h-4A1.5 1.5 0 0 1 3 16.5v-9A1.5 1.5 0 0 1 4.5 6zM14 12h7M17.5 8.5 21 12l-3.5 3.5',
  IconCleanerWayRight:
    'M15.5 6h4A1.5 1.5 0 0 1 21 7.5v9a1.5 1.5 0 0 1-1.5 1.5h-4a1.5 1.5 0 0 1-1.5-1.5v-9A1.5 1.5 0 0 1 15.5 6zM10 12H3M6.5 8.5 3 12l3.5 3.5',
  IconDeviceBaker: 'M3 15h18v2a4 4 0 0 1-4 4H7a4 4 0 0 1-4-4zM3 11.5 17 4.2a2 2 0 0 1 2.7.8L21 7.5 8 11.5',
  IconDeviceCoffee: 'M19 21H5v-3h10V8H5V4a1 1 0 0 1 1-1h12a1 1 0 0 1 1 1zM5 11.5h6.5V13a3.2 3.2 0 0 1-6.5 0z',
  IconDeviceCooker:
    'M4 11h16v6a4 4 0 0 1-4 4H8a4 4 0 0 1-4-4zM5.5 11a6.5 5.5 0 0 1 13 0M10.5 3h3M10 16h4M1.8 12H4M20 12h2.2',
  IconDeviceHumidifier:
    'M7 12h10l1.6 6.5A2 2 0 0 1 16.7 21H7.3a2 2 0 0 1-1.9-2.5zM8.5 8.5c0-1.5 1.2-1.5 1.2-3S8.5 4 8.5 2.5M14 8.5c0-1.5 1.2-1.5 1.2-3S14 4 14 2.5M10.5 16.5h3',
  IconDeviceIron: 'M2.5 18c.3-5 4-8 9-8H20l1.5 8zM8 5.5h8a3.5 3.5 0 0 1 3.5 3.5v1M14.5 14h2',
  IconDeviceOven:
    'M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2zM3 8.5h18M7 5.75h.01M11 5.75h.01M17 5.75h.01M7.5 12h9v5h-9z',
  IconDeviceScales:
    'M7 3h10a4 4 0 0 1 4 4v10a4 4 0 0 1-4 4H7a4 4 0 0 1-4-4V7a4 4 0 0 1 4-4zM7 9.5a7.5 7.5 0 0 1 10 0l-2 3.5H9zM12 10.5l.8-2',
  IconDeviceTeapot:
    'M7 8h9l1.4 11.9a1 1 0 0 1-1 1.1H6.6a1 1 0 0 1-1-1.1zM8.5 8a3 3 0 0 1 6 0M11.5 5V3M16.3 10h2.2a2.5 2.5 0 0 1 2.5 2.5V15a2.5 2.5 0 0 1-2.5 2.5h-1.3M6.7 11 3 8.5',
  IconDeviceVacuum:
    'M2.5 12a9.5 9.5 0 1 0 19 0a9.5 9.5 0 1 0-19 0M3.5 8.5h17M9.5 14a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0-5 0M12 5.5h.01',
  IconDeviceWiper:
    'M21 8V5a2 2 0 0 0-2-2H5a2 2 0 0 0-2 2v14a2 2 0 0 0 2 2h3M3 12h5M12 3v5M13.5 12h6a2 2 0 0 1 2 2v6a2 2 0 0 1-2 2h-6a2 2 0 0 1-2-2v-6a2 2 0 0 1 2-2zM15 17h3',
  IconFeedBowl:
    'M3 13h18l-1.7 6.3a1 1 0 0 1-1 .7H5.7a1 1 0 0 1-1-.7zM6 13a6 5.5 0 0 1 12 0M12 4h.01M7.5 5.5h.01M16.5 5.5h.01',
  IconHeatTypeBoth:
    'M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2zM7.5 7h9M7.5 17h9M9.5 11v2M14.5 11v2',
  IconHeatTypeBottom:
    'M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2zM7.5 17h9M8.5 10.5v2.5M12 9v4M15.5 10.5v2.5',
  IconHeatTypeTop:
    'M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2zM7.5 7h9M8.5 11v2.5M12 11v4M15.5 11v2.5',
  IconResetFilter: 'M3 12a9 9 0 1 0 9-9 9.75 9.75 0 0 0-6.74 2.74L3 8M3 3v5h5M8.5 9.5h7l-2.5 3.5v3l-2-1v-2z',
  IconRoomOrderOutlineAdd: 'M4 21V5a2 2 0 0 1 2-2h8a2 2 0 0 1 2 2v6M2 21h10M12 12h.01M18 15v6M15 18h6',
  IconRoomOrderOutlineDelete: 'M4 21V5a2 2 0 0 1 2-2h8a2 2 0 0 1 2 2v6M2 21h10M12 12h.01M15 18h6',
  IconRoomSeparatorOutline:
    'M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2zM12 3v5M12 14v7',
  IconUv:
    'M3.5 11v5a3.25 3.25 0 0 0 6.5 0v-5M13.5 11l3.5 8.25L20.5 11M12 2.5V6M5.5 3.5 7 6.5M18.5 3.5 17 6.5',
  IconVacuumPower1: 'M5.2 18a9 9 0 1 1 13.6 0M12 13.5 6.5 13',
  IconVacuumPower2: 'M5.2 18a9 9 0 1 1 13.6 0M12 13.5 9.5 8.5',
  IconVacuumPower3: 'M5.2 18a9 9 0 1 1 13.6 0M12 13.5 14.5 8.5',
  IconVacuumPower4: 'M5.2 18a9 9 0 1 1 13.6 0M12 13.5 17.5 13',
  IconVacuumPowerOff: 'M5.2 18a9 9 0 1 1 13.6 0M9.5 11l5 5M14.5 11l-5 5',
  IconWaterdropsMax:
    'M12 2.15c-1.05 1.82 -3.15 3.15 -3.15 5.6a3.15 3.15 0 0 0 6.3 0c0 -2.45 -2.1 -3.78 -3.15 -5.6zM6.3 12.45c-1.05 1.82 -3.15 3.15 -3.15 5.6a3.15 3.15 0 0 0 6.3 0c0 -2.45 -2.1 -3.78 -3.15 -5.6zM17.7 12.45c-1.05 1.82 -3.15 3.15 -3.15 5.6a3.15 3.15 0 0 0 6.3 0c0 -2.45 -2.1 -3.78 -3.15 -5.6z',
  IconWaterdropsMedium:
    'M7 6.8c-1.2 2.08 -3.6 3.6 -3.6 6.4a3.6 3.6 0 0 0 7.2 0c0 -2.8 -2.4 -4.32 -3.6 -6.4zM17 6.8c-1.2 2.08 -3.6 3.6 -3.6 6.4a3.6 3.6 0 0 0 7.2 0c0 -2.8 -2.4 -4.32 -3.6 -6.4z',
  IconWaterdropsMin:
    'M12 6.15c-1.35 2.34 -4.05 4.05 -4.05 7.2a4.05 4.05 0 0 0 8.1 0c0 -3.15 -2.7 -4.86 -4.05 -7.2z',
  IconWaterdropsOff:
    'M9.5 5.7C10.6 4.4 11.5 3.3 12 2.5c1.8 3 6 5.5 6 10.5M17 18.3A7 7 0 0 1 5 13.5c0-1.7.5-3.1 1.2-4.3M3 3l18 18',
};
