/*
 * Lists the documents of a device as rows with a name and an annotation, or a short notice when
 * there are none. Opening a document is left to the caller.
 */
import type {DeviceInfo} from '@/entities/catalogue';
import {BlockList} from '@/shared/ui/organisms';
import {PageTemplate} from '@/shared/ui/templates';
import {EmptyList} from '@/widgets/empty-list';

/**
 * Taken from the catalogue's own type, so the page follows any change to a document's shape.
 */
type DeviceDocument = DeviceInfo['documentation'][number];

export type DeviceDocumentationProps = {
  documentations: DeviceDocument[];
  onPress: (document: DeviceDocument) => void;
};

export const DeviceDocumentation = ({documentations, onPress}: DeviceDocumentationProps) => (
  <PageTemplate backgroundVariant="additional">
    <BlockList
      data={documentations}
      keyExtractor={({id}) => id}
      rowOf={document => ({
        title: document.name,
        subCaption: document.annotation,
        withChevron: true,
        // Hands over the whole document, not just its address.
        onPress: () => onPress(document),
      })}
      ListEmptyComponent={<EmptyList lines={['Документация пуста']} />}
    />
  </PageTemplate>
);
