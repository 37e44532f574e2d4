/**
 * What all appliances share, and how a new family is built (those of the Tuya platform are declared in `entities/tuya`).
 * The iron is the smallest family and shows each of these places; the kettle has all that a family can have.
 *
 * Begin with a row in `families` of `entities/device-family`. The compiler then asks for whatever else the app has to know
 * of every family, and the home for the same when an appliance of it is listed in `home/household.ts`. The rest are files
 * of the family's own:
 *
 * - `entities/iron`: its rules and tables, told below. They know neither screen nor link, and most tests are theirs.
 * - `pages/iron` draws values, and has a story. `screens/iron` joins page, rules and link, and has the routes.
 * - `home/cloud/catalogue/iron.ts`: the packets of its commands, by which phone and appliance speak;
 *   `home/appliances/iron.ts`: an iron that obeys them; `test/iron.test.ts`: a journey or two.
 *
 * All rules are one pure function. It says what an event makes of the page, what is sent, and what follows. What it has to
 * know of the appliance beside the page's state are the appliance's traits; an iron's are the codes of its model:
 *
 *     export const reduceIron: Reduce<Iron, IronEvent, IronCodes> = (iron, event, codes) => {
 *       switch (event.type) {
 *         case 'link':
 *           return {state: {...iron, ...followLink(event.state)}};
 *         case 'read':
 *           return followReading(iron, event.reading, reply => ({state: {…, isLoading: false}}));
 *         case 'flip':
 *           return flipSwitch(iron, event);
 *         case 'stop':
 *           return {state: iron, steps: [{send: 'Stop', needs: 'success'}], done: become('OFF')};
 *       }
 *     };
 *
 * A value that is chosen, not switched, is a `Setting`: `changeSetting` shows it at once, and takes it back when it is
 * refused.
 *
 * The control page runs by the rules, whatever carries the commands; `controlPage` of `screens/gated-stack` gives it the
 * link:
 *
 *     const {state, tell, reconnect} = useAppliance({link, initial: newIron, reduce: reduceIron, traits: codes});
 *     useDeviceHeaderTitle(name, !state.isLoading && statusHeaderMap[state.status]);
 *     useTrackAppliance('iron', device.model);
 *     return <Iron {...state} onTurnOff={() => tell({type: 'stop'})} onReconnect={reconnect} … />;
 *
 * So does its live card, if it has one (`widgets/device-card/wifi`). Where models, or the card, differ, the rules read a
 * table of kinds (`kettleKinds`) and ask no names: `kettleKindOf` tells the kind of a model. One that a gateway may manage
 * stands in `gatewayModels` of `entities/device-family`. Where one reading takes several commands, the page says which
 * (`reads`), how (`read`), and what of it an order has to know (`readBriefly`). `useCodes` gives the numbers of a model by
 * their names, `useCapabilities` what it can do, `followRun` the end of a program, which the cloud hears of once
 * (`finished`).
 *
 * `tell` resolves with whether the appliance has obeyed. Hand that promise on: `DeviceButton` shows by it that the press was
 * heard. A second press on what is under way sends nothing, what a gateway loses or refuses is told in a message, and so is
 * a start that could not leave for half a minute: the rules need no guards for any of these.
 *
 * A further page that shows what the appliance has is run by rules of its own (`kettle-lighting`). When it has waited
 * in vain for its reading, `useAppliance` gives it `onRetry`, for `NotRead`; a control page is told that the appliance
 * is lost. A page that only orders something uses `useOrder`. The orders of all pages go out in the order in which they
 * were given, and the control page reads the appliance anew before it goes on. Only a stop waits for nobody longer than
 * 3 s. It ends whatever order is still under way, as another program does; changed settings end none. `purposeOf` in
 * `entities/link` knows by a command's name which it is: look there when a family starts, stops or sets its program by
 * another one.
 *
 * What has caught others:
 *
 * - If one of the steps can't be sent now, or the model lacks the command, nothing happens of what a person wants. Leave
 *   out what a model can do without.
 * - `done` and `failed` come later: go on from the state that they are given, not from that of the event.
 * - A reply may lack any field, and 0 is a code: `nameOfCode` and `getPropNumber` know undefined from 0.
 * - The first reading after an order may be older than it. And it shows what others have set: the night light sets a
 *   temperature that nobody has chosen to boil with.
 * - Steps and readings send by the link that they are handed; by that of the page they would hold up the next order
 *   for as long as the gateway is silent, half a minute.
 * - An appliance may confirm before it is done, and drop what follows at once: `pause`.
 * - Over Bluetooth an appliance is let go while the app is away. One that minds, as an iron does, is kept: `isKeptAway`.
 * - A start may meet an appliance at work, which another page has started: the rules drop it (`isAtWork` of
 *   `entities/cooking`).
 * - The cloud may give an appliance another id. A store that is kept by device id loses its entries then, unless it
 *   follows: `followIds`.
 * - `DeviceButton` ignores whoever goes on tapping after its title has changed; one that stops something says so (`isStop`),
 *   and is heard soon. A journey that starts and stops waits as long as a person who reads it: `readAndPress`.
 *
 * "The button does nothing": a press may end in silence in these places.
 *
 * - `touch-shield`: the page has just opened, or come back.
 * - `device-button-row`: the row has just got another button, or lost one.
 * - `use-deliberate-press`: the button has just changed its meaning.
 * - `presses`, and `useOrder` for its page: the same is under way already.
 * - `orderWhenUpToDate` in `conductor`: a stop or another program was wanted while the press waited for a reading.
 * - `isReplaced` in `steps`: the next order sets the same anew, and goes out in its place.
 * - `isOvertaken` in `steps`: a stop or another program was wanted before all had gone out.
 * - `isAtWork`, and `WORKING_STATUSES` for a multicooker: it has been started already.
 * - `order` in `entities/kettle/reduce`: what was chosen during a start goes, when another page overtakes that.
 */
export {useCapabilities} from './capabilities';
export {type Codes, createCodes, nameOfCode, useCodes} from './codes';
export {type ApplianceEvent, become, followLink, type Outcome, type Reduce, readAgain} from './outcome';
export {presetValue} from './preset-value';
export {createPresses} from './presses';
export {followReading, readNumbers, saysNothing} from './reading';
export {followRun} from './run';
export {findSeries} from './series';
export {changeSetting, createSetting, learn, type Setting} from './setting';
export {statusOfState} from './status';
export type {Step} from './step';
export {runSteps} from './steps';
export {type Flips, flipSwitch, noFlips, readSwitches} from './switches';
export {useAppliance} from './use-appliance';
export {useCookbook} from './use-cookbook';
export {useOrder} from './use-order';
export {useTrackAppliance} from './use-track-appliance';
