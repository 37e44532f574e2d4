/*
 * Checks RouteStack inside a real navigation container and theme. Two tests press texts on small
 * pages and look at what stays on screen: one follows device pages opened and left, the other a
 * page that throws while it is drawn. What follows them works at compile time: the type check
 * itself tells whether wrong moves and wrong route tables are refused.
 */
import {NavigationContainer} from '@react-navigation/native';
import {fireEvent, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {crashReports} from '@/shared/platform/crash-reports';
import {type Inside, type Move, type Routes, useMove} from '@/shared/routes';
import {lightTheme, ThemeProvider} from '@/shared/ui/theme';
import {type AnyRouteTable, RouteStack, type RouteTable} from '.';

type Own = {page: {deviceId?: string; preset?: string}};

/**
 * Both values go into one text, so a single query tells which device and which preset the page
 * holds.
 */
const Page = ({deviceId, preset = 'none'}: Own['page']) => {
  const {to, back} = useMove<Own>();
  return (
    <>
      <Text>{`${deviceId} with ${preset}`}</Text>
      <Text onPress={() => to('page', {deviceId: 'oven'})}>open the oven</Text>
      <Text onPress={() => to('page', {preset: 'bread'})}>take the preset</Text>
      <Text onPress={back}>go back</Text>
    </>
  );
};

/**
 * `params` reach each screen as its initial parameters, which is how the first page below gets its
 * kettle without being opened by a move.
 */
const draw = (routes: AnyRouteTable, params?: object) =>
  render(
    <NavigationContainer>
      <ThemeProvider theme={lightTheme}>
        <RouteStack routes={routes} params={params} />
      </ThemeProvider>
    </NavigationContainer>,
  );

test("a device's page opens over another device's, and is gone back to by its own name", async () => {
  draw({page: {screen: Page}}, {deviceId: 'kettle'});
  await screen.findByText('kettle with none');
  fireEvent.press(screen.getByText('open the oven'));
  // The covered kettle page can be matched as well; the last match belongs to the page on top.
  fireEvent.press(screen.getAllByText('go back').at(-1) as never);
  expect(screen.getByText('kettle with none')).toBeTruthy();
  // getByText throws on two matches, so this press also proves that the oven's page is gone.
  fireEvent.press(screen.getByText('take the preset'));
  // The move names no device, yet one page is left and it still says kettle: the preset went to
  // the open page instead of a second one.
  expect(screen.getAllByText(/with/)).toHaveLength(1);
  expect(screen.getByText('kettle with bread')).toBeTruthy();
});

type Faulty = {list: undefined; broken: undefined};

/**
 * Read each time Broken is drawn, so the test can mend the page between the crash and the retry.
 */
let isBroken = true;

const List = () => {
  const {to} = useMove<Faulty>();
  return <Text onPress={() => to('broken')}>open it</Text>;
};

const Broken = () => {
  if (isBroken) throw new Error('odd data');
  return <Text>mended</Text>;
};

test('a screen that throws falls alone: there is a way back, and it can be tried again', async () => {
  const routes: RouteTable<Faulty> = {
    list: {screen: List},
    broken: {screen: Broken, header: false},
  };
  // React logs an error that a boundary catches; the mock keeps that out of the test's output.
  jest.spyOn(console, 'error').mockImplementation();
  const report = jest.spyOn(crashReports, 'capture');
  draw(routes);
  fireEvent.press(await screen.findByText('open it'));
  expect(report).toHaveBeenCalledWith(new Error('odd data'));
  // The route hides its header, so the arrow pressed here comes with the header that StandIn draws
  // for itself.
  fireEvent.press(screen.getAllByLabelText('Назад').at(-1) as never);
  expect(screen.queryByText('Что-то пошло не так!')).toBeNull();

  fireEvent.press(screen.getByText('open it'));
  // Must change before the press, since the retry draws Broken again at once.
  isBroken = false;
  fireEvent.press(screen.getByText('Попробовать снова'));
  expect(screen.getByText('mended')).toBeTruthy();
  jest.restoreAllMocks();
});

type Rooms = {roomList: undefined; room: {roomId: string}};

const RoomList = () => null;
const Room = ({roomId}: Rooms['room']) => <Text>{roomId}</Text>;

/** Never run: the type check fails as soon as it lets one of these pass. */
const _refused = ({to}: Move<Routes & Rooms & {rooms: Inside<Rooms>}>): RouteTable<Rooms>[] => {
  // @ts-expect-error: a misspelt route
  to('rooom', {roomId: 'kitchen'});
  // @ts-expect-error: a parameter of another name
  to('room', {id: 'kitchen'});
  // @ts-expect-error: a missing parameter
  to('room');
  // @ts-expect-error: a misspelt screen of a nested stack
  to('settings', {screen: 'suport'});
  // @ts-expect-error: a missing parameter there
  to('rooms', {screen: 'room'});
  // The tables stand as literals because TypeScript looks for surplus keys such as `rooom` in
  // fresh literals; a table held in an untyped variable first would pass.
  return [
    // @ts-expect-error: a route without a screen
    {roomList: {screen: RoomList}},
    // @ts-expect-error: a misspelt one
    {roomList: {screen: RoomList}, room: {screen: Room}, rooom: {screen: Room}},
    // @ts-expect-error: a screen that wants what its route doesn't take
    {roomList: {screen: Room}, room: {screen: Room}},
  ];
};
