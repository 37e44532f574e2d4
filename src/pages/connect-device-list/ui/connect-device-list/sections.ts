import type {DeviceCategoryEnum} from '@/shared/api';

/** A model that can be added. */
export type CatalogueItem = {
  /** The kind of appliance. */
  title: string;
  /** The model's full name. */
  deviceName: string;
  deviceType: DeviceCategoryEnum;
  deviceModels: string[];
  minVersion: string;
  isSupported: boolean;
};

export type CatalogueSection = {
  title: string;
  type: DeviceCategoryEnum;
  /** The address of a vector picture, or the name of an icon. */
  pictureUrl?: string;
  data: CatalogueItem[];
};

/** The models whose name or kind holds the text; without one, everything. */
export const searchSections = (sections: CatalogueSection[], searchText: string) => {
  const wanted = searchText.trim().toLowerCase();
  if (!wanted) return sections;
  const holds = (text: string) => text.toLowerCase().includes(wanted);
  return sections
    .map(section => ({
      ...section,
      data: section.data.filter(({deviceName, title}) => holds(deviceName) || holds(title)),
    }))
    .filter(({data}) => data.length > 0);
};

/** What the list draws: a section's title, then its models. */
export type CatalogueRow =
  | {id: string; section: CatalogueSection; item?: undefined}
  | {id: string; section: CatalogueSection; item: CatalogueItem};

export const rowsOf = (sections: CatalogueSection[]): CatalogueRow[] =>
  sections.flatMap(section => [
    {id: section.type, section},
    ...section.data.map((item, index) => ({
      id: `${section.type} ${index} ${item.deviceName}`,
      section,
      item,
    })),
  ]);
