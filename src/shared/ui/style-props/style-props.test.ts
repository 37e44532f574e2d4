/*
 * Runs resolveStyleProps on plain objects: a table of single conversions first, then the order in
 * which base, props and style win, then what is passed through.
 */
import {StyleSheet} from 'react-native';
import {resolveStyleProps} from './style-props';

/**
 * The resolver may return nested arrays of layers; flattening merges them, the later layer
 * winning.
 */
const styleOf = (props: object, base?: object) =>
  StyleSheet.flatten((resolveStyleProps(props, base) as {style?: object}).style);

test.each([
  [{mb: 2}, {marginBottom: 8}],
  [{mt: 8}, {marginTop: 512}],
  [{mt: 9}, {marginTop: 9}],
  [{mt: 12}, {marginTop: 12}],
  [{mx: 1.5}, {marginHorizontal: 1.5}],
  [{ml: -4}, {marginLeft: -4}],
  [
    {pt: '12px', ml: 'auto'},
    {paddingTop: 12, marginLeft: 'auto'},
  ],
  [{p: '8px 12px'}, {paddingTop: 8, paddingRight: 12, paddingBottom: 8, paddingLeft: 12}],
  [
    {width: 0.5, height: 1},
    {width: '50%', height: '100%'},
  ],
  [
    {width: 2, height: '124px'},
    {width: 2, height: 124},
  ],
  [
    {width: '49%', minHeight: 1},
    {width: '49%', minHeight: 1},
  ],
  [{border: '1px solid #CCCCCC'}, {borderWidth: 1, borderStyle: 'solid', borderColor: '#CCCCCC'}],
])('%j is drawn as %j', (props, style) => expect(styleOf(props)).toEqual(style));

// `m: 1` alone would give a margin of 4, but the given style lies above it; the undefined width
// leaves the base's 7.
test('props win over the base, and the given style over the props', () => {
  expect(styleOf({height: 10, width: undefined, style: {margin: 3}, m: 1}, {height: 5, width: 7})).toEqual({
    height: 10,
    width: 7,
    margin: 3,
  });
});

// toBe compares identity, so even an equal copy of the style would fail.
test('other props stay, and a style without style props stays the same object', () => {
  const props = {onPress: () => {}, style: {flex: 1}};
  expect(resolveStyleProps(props)).toEqual(props);
  expect(resolveStyleProps(props).style).toBe(props.style);
});
