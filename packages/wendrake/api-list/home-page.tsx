import {type PropsWithChildren, useMemo, useState} from 'react';
import {SectionList, StyleSheet} from 'react-native';
import {useWendrake} from '../core/use-wendrake';
import {Layout, TextInput, Typography} from '../kit';
import {ApiListItem} from './api-list-item';
import {createSections} from './create-sections';
import {EnvironmentSelector} from './environment-selector';

/** Every operation of the API description. At most one shows its details. */
export const HomePage = () => {
  const {wendrake} = useWendrake();
  const [query, setQuery] = useState('');
  const [shownDetailsID, show] = useState('');
  const sections = useMemo(() => createSections(wendrake.getSchemas(), query), [wendrake, query]);
  const toggle = (path: string, method: string) =>
    show(shown => (shown === path + method ? '' : path + method));
  return (
    <Layout.Cal flex={1}>
      <EnvironmentSelector />
      <Layout.Row spacing={{left: 2, right: 2, bottom: 1}}>
        <TextInput placeholder="Search" aria-label="Search" value={query} onChangeText={setQuery} />
      </Layout.Row>
      <SectionList
        sections={sections}
        keyExtractor={({path}) => path}
        stickySectionHeadersEnabled
        keyboardShouldPersistTaps="handled"
        extraData={shownDetailsID}
        renderSectionHeader={({section}) => <SectionHeader>{section.title}</SectionHeader>}
        renderSectionFooter={({section}) => <SectionFooter isEmpty={section.data.length === 0} />}
        renderItem={({item: {path, data}}) => (
          <ApiListItem {...data} path={path} shownDetailsID={shownDetailsID} onPress={toggle} />
        )}
      />
    </Layout.Cal>
  );
};

const SectionHeader = ({children}: PropsWithChildren) => (
  <Layout.Cal spacing={{left: 2, right: 2, top: 0.5, bottom: 0.5}} style={styles.header}>
    <Typography variant="h5">{children}</Typography>
  </Layout.Cal>
);

const SectionFooter = ({isEmpty}: {isEmpty: boolean}) => (
  <Layout.Cal spacing={{bottom: 3}}>
    {isEmpty && (
      <Typography variant="h5" textAlign="center" color="inactive">
        Not found
      </Typography>
    )}
  </Layout.Cal>
);

const styles = StyleSheet.create({header: {backgroundColor: 'rgba(255, 255, 255, .85)'}});
