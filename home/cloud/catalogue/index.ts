import type {Operations} from '../operation';
import {categories} from './models';

export const catalogue: Operations = {
  'GET /v1/devices/categories': () => ({categories}),

  'GET /v1/devices/configuration': ({query, headers}) => {
    const wanted = query.getAll('modelIds');
    const asked = categories.map(category => ({
      ...category,
      devices: category.devices
        .filter(device => device.hardwareDeviceName.some(name => wanted.includes(name)))
        .map(({configuration, ...device}) => ({
          ...device,
          configuration: {
            ...configuration,
            documentation: configuration.documentation.map(document => ({
              ...document,
              documentationUrl: `http://${headers.host}${document.documentationUrl}`,
            })),
          },
        })),
    }));
    return {categories: asked.filter(({devices}) => devices.length > 0)};
  },
};
