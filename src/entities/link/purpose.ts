/** Commands that decide what an appliance does. All others ask it something, or change a setting. */
const decisive = new Set(['Start', 'StartBoil', 'StartHeating', 'Stop', 'SetFullProgram', 'SetProgram']);

export const purposeOf = (command: string) => {
  if (decisive.has(command)) return 'decision';
  return command.startsWith('Get') ? 'reading' : 'setting';
};

export type Purpose = ReturnType<typeof purposeOf>;
