/*
 * Turns the catalogue answer into the sections of the list page. mapCategories drops categories
 * that need a later app, flattens devices into items and filters those by availability, support
 * and version; sortConfigList then orders what is left. Neither changes its input, so the query's
 * data stays as it came.
 */
import type {CatalogueItem, CatalogueSection} from '@/pages/connect-device-list';
import type {CatalogueCategory, DeviceCatalogue} from '@/shared/api';
import {versionComparator} from '@/shared/lib/versions';

/** Whether a model can be added; one that is not named can. */
type Availability = Record<string, boolean>;

/** The models that this version of the app can add, by category. */
export const mapCategories = (
  catalogue: DeviceCatalogue | undefined,
  availability: Availability,
  appVersion: string,
): CatalogueSection[] => {
  // The comparator is truthy when its first version is the later one: '1.10.0' against app '1.9.9'
  // hides a model, while equal versions keep it.
  const isOldEnough = (version: string) => !versionComparator(version, appVersion);
  // A category whose models are all filtered out stays, as a section with empty data.
  return (catalogue?.categories ?? [])
    .filter(({categoryId, minimumAppVersion = ''}) => categoryId && isOldEnough(minimumAppVersion))
    .map(category => ({
      title: category.categoryTitle,
      type: category.categoryId,
      pictureUrl: category.pictureUrl,
      data: getAvailableDevices(itemsOf(category), availability).filter(
        ({minVersion, isSupported}) => isSupported && isOldEnough(minVersion),
      ),
    }));
};

/**
 * A device without minimumAppVersion counts as needing 1.6.3, and one without isSupported is later
 * filtered out.
 */
const itemsOf = ({categoryId, devices}: CatalogueCategory): CatalogueItem[] =>
  devices.map(device => ({
    title: device.deviceTitle,
    deviceModels: device.hardwareDeviceName,
    deviceName: device.fullName,
    deviceType: categoryId,
    minVersion: device.minimumAppVersion ?? '1.6.3',
    isSupported: device.isSupported ?? false,
  }));

/** One available model is enough for the entry to be listed. */
export const getAvailableDevices = (devices: CatalogueItem[], availability: Availability) =>
  devices.filter(({deviceModels}) =>
    deviceModels.some(model => !Object.hasOwn(availability, model) || availability[model]),
  );

/**
 * The data is copied first because sort works in place and would reorder the caller's array.
 */
export const sortConfigList = (sections: CatalogueSection[]): CatalogueSection[] =>
  sections
    .map(section => ({
      ...section,
      data: [...section.data].sort((a, b) => a.deviceName.localeCompare(b.deviceName)),
    }))
    .sort((a, b) => a.title.localeCompare(b.title));
