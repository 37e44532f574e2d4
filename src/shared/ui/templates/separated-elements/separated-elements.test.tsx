/*
 * Checks by the drawn texts that null, 0 and false get no separator and take no number, while the
 * elements of an array count like the others.
 */
import {render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {SeparatedElements} from './separated-elements';

test('separators stand between the children that draw something', () => {
  render(
    <SeparatedElements renderSeparator={index => <Text>before {index}</Text>}>
      <Text>A</Text>
      {null}
      {0}
      <Text>B</Text>
      {false}
      {['C'].map(name => (
        <Text key={name}>{name}</Text>
      ))}
    </SeparatedElements>,
  );
  // `before {index}` reaches Text as two children, 'before ' and 1, so they are joined before
  // comparing.
  const texts = screen.getAllByText(/./).map(({props}) => [props.children].flat().join(''));
  expect(texts).toEqual(['A', 'before 1', 'B', 'before 2', 'C']);
});
