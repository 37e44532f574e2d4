/*
 * Lays a dimming cover with a spinner over the page's children while loading is on. The children
 * keep their place in the tree in both cases, so a change of `isLoading` doesn't mount them anew.
 */
import type {ReactNode} from 'react';
import {ActivityIndicator, StyleSheet, View} from 'react-native';
import {useTheme} from '../../theme';
import {PageTemplate} from '../page-template';

type WebViewTemplateProps = {isLoading?: boolean; children?: ReactNode};

/** The web view is there from the start, so that it loads under the cover. */
export const WebViewTemplate = ({isLoading = false, children}: WebViewTemplateProps) => {
  const {gray} = useTheme().palette.colors;
  return (
    <PageTemplate backgroundVariant="primary">
      {children}
      {isLoading && (
        <View style={styles.cover}>
          <ActivityIndicator size={32} color={gray[900]} />
        </View>
      )}
    </PageTemplate>
  );
};

/**
 * The cover is absolute and drawn after the children, so it lies above them without moving them.
 */
const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.1)',
  },
});
