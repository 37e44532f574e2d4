/*
 * Puts the environment selector above the scrolling mock server fields, so it stays in sight.
 */
import {ScrollView, StyleSheet} from 'react-native';
import {EnvironmentSelector} from '../api-list/environment-selector';
import {Layout} from '../kit';
import {MockServerForm} from './mock-server-form';

/**
 * "handled" lets a control in the list take a tap while the keyboard is open.
 */
export const SettingsPage = () => (
  <Layout.Cal flex={1}>
    <EnvironmentSelector />
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <MockServerForm />
    </ScrollView>
  </Layout.Cal>
);

const styles = StyleSheet.create({content: {flexGrow: 1, paddingHorizontal: 16, paddingBottom: 16}});
