/*
 * Draws the list of networks within the phone's reach as an HTML page whose links lead back to
 * itself. Following one reloads the page with a join parameter, which changes the phone before the
 * list is drawn.
 */
import type {World} from './world';

/** The phone's list of networks. Whoever presses one joins it. */
export const wifiSettings = ({phone, accessPoint, tuya}: World, wanted: string | null) => {
  // An appliance without a network of its own adds no row, as flatMap drops the empty array.
  const networks = [
    'Home',
    ...(accessPoint.isOpen ? [accessPoint.name] : []),
    ...tuya.nearby.flatMap(appliance => appliance.accessPoint ?? []),
  ];
  // A name that is not in the list changes nothing, and neither does null, when the page is merely
  // opened.
  if (wanted && networks.includes(wanted)) phone.change({wifi: {name: wanted, frequency: 2437}});
  // Read after the change, so that the network just joined already carries the mark.
  const joined = phone.settings.wifi.name;
  const row = (name: string) =>
    `<p><a href="?join=${encodeURIComponent(name)}">${name}</a>${name === joined ? ' — подключено' : ''}`;
  return `<!DOCTYPE html><html lang="ru"><meta name="viewport" content="width=device-width"><title>Wi-Fi</title>
<body style="font: 20px sans-serif"><h3>Сети Wi-Fi</h3>${networks.map(row).join('')}
<p>Выберите сеть и вернитесь в приложение.`;
};
