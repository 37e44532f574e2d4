/*
 * Serves the catalogue of models, whole or narrowed to the names a phone asks for. Both answers go
 * through withAddresses, which builds links from the request's Host header. It copies what it
 * changes, so the shared categories keep their bare paths for the next request.
 */
import type {Call, Operations} from '../operation';
import {categories} from './models';

export const catalogue: Operations = {
  'GET /v1/devices/categories': call => ({categories: withAddresses(call)}),

  'GET /v1/devices/configuration': call => {
    // Without modelIds the list is empty, no device matches, and the answer has no categories.
    const wanted = call.query.getAll('modelIds');
    // One matching name keeps the whole entry: asking for VT-A320V also brings VT-A310V.
    const asked = withAddresses(call).map(category => ({
      ...category,
      devices: category.devices.filter(device =>
        device.hardwareDeviceName.some(name => wanted.includes(name)),
      ),
    }));
    return {categories: asked.filter(({devices}) => devices.length > 0)};
  },
};

/** Pictures and manuals stand at this home's own address. */
const withAddresses = ({headers}: Call) =>
  categories.map(category => {
    const pictureUrl = `http://${headers.host}/web/pictures/${category.categoryId}.svg`;
    const devices = category.devices.map(({configuration, instruction, ...device}) => ({
      ...device,
      instruction: instruction.map(step => ({...step, imageUrl: pictureUrl})),
      configuration: {
        ...configuration,
        documentation: configuration.documentation.map(document => ({
          ...document,
          documentationUrl: `http://${headers.host}${document.documentationUrl}`,
        })),
      },
    }));
    return {...category, pictureUrl, devices};
  });
