export type Udp = {
  /** Listens on a port of the phone, in every network that it has joined. */
  open(port: number, listener: UdpListener): UdpSocket;
};

export type UdpListener = {
  /** Anybody in the network may send: `from` is the sender's address. */
  onMessage(text: string, from: string): void;
  /** The socket could not listen, or broke. It is of no more use. */
  onError(error: unknown): void;
};

export type UdpSocket = {
  /** One datagram. Settles when it has left, which says nothing of whether it arrives. */
  send(text: string, to: {address: string; port: number}): Promise<void>;
  /** Nothing is heard after it. A second call does nothing. */
  close(): void;
};
