/** The way of a new device into the account. */
export type DeviceConnectionRoutes = {
  connectDeviceList: undefined;
  connectSharedDevice: {token: string; isRetry?: boolean};
};
