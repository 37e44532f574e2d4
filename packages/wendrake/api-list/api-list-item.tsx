/*
 * Lists the operations of one path, a row for each method it has, and puts the details right below
 * the open one. Which one is open is decided by the parent: a press only reports path and method,
 * and the parent answers with a new ID.
 */
import {Fragment} from 'react';
import {StyleSheet, TouchableOpacity} from 'react-native';
import {methods, type PathItem} from '../core/configuration';
import {MethodBadge, Typography} from '../kit';
import {ApiDetails} from './api-details';

type Props = PathItem & {
  path: string;
  /** The path of the open operation, and its method right behind it. */
  shownDetailsID: string;
  onPress: (path: string, method: string) => void;
};

export const ApiListItem = ({path, shownDetailsID, onPress, ...item}: Props) =>
  methods.map(method => {
    // A path seldom has every method. Those it lacks give undefined, which renders nothing.
    const operation = item[method];
    // Joined without a separator: /v1/rooms with the method get is "/v1/roomsget". Whoever sets
    // the ID must build it the same way.
    const isShown = shownDetailsID === path + method;
    return (
      operation && (
        <Fragment key={method}>
          <TouchableOpacity
            role="button"
            aria-expanded={isShown}
            onPress={() => onPress(path, method)}
            style={styles.row}
          >
            <MethodBadge method={method}>{method}</MethodBadge>
            <Typography variant={isShown ? 'body2' : 'body1'} style={styles.path}>
              {path}
            </Typography>
          </TouchableOpacity>
          {isShown && <ApiDetails {...operation} method={method} path={path} />}
        </Fragment>
      )
    );
  });

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingVertical: 6},
  path: {flex: 1},
});
