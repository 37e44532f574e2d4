import type {World} from '../world';

/** Datagrams of a phone. They reach the appliance whose network it has joined, and are lost otherwise. */
export const createUdp = (
  {phone, accessPoint}: World,
  tell: (event: string, ...values: unknown[]) => void,
) => ({
  calls: {
    sendDatagram: (from: number, text: string, address: string, to: number) => {
      const isJoined = accessPoint.isOpen && phone.settings.wifi.name === accessPoint.name;
      if (!isJoined || address !== accessPoint.address || to !== accessPoint.port) return;
      accessPoint.receive(text, reply => tell('datagramReceived', from, reply, address));
    },
  },
});
