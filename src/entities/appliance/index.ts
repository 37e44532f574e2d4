/**
 * What the pages of all appliances share. A family writes its rules as one pure function, and its differences as tables:
 *
 *     export const reduceOven: Reduce<Oven, OvenEvent, OvenModel> = (oven, event, model) => {
 *       switch (event.type) {
 *         case 'read': …                             // the appliance has answered
 *         case 'start':
 *           return {state: oven, steps: [{send: 'Start', needs: 'success'}], done: become('ON')};
 *       }
 *     };
 *
 * and its page runs by them, over whatever link it has:
 *
 *     const {state, tell, reconnect} = useAppliance({link, initial, reduce: reduceOven, model});
 *     <Oven … onProgramStart={() => tell({type: 'start'})} />
 *
 * Where one reading takes several commands, the page says which (`reads`) and how (`read`). The pages above the home page
 * use the same link, with rules of their own or with `runSteps` alone: the orders of all go out in the order in which they
 * were given, and the home page reads the appliance anew before it goes on.
 */
export {useCapabilities} from './capabilities';
export {type Codes, type CodeTable, createCodes, nameOfCode, useCodes} from './codes';
export {type ApplianceEvent, become, followLink, type Outcome, type Reduce, readAgain} from './outcome';
export {presetValue} from './preset-value';
export {followReading, readNumbers, saysNothing} from './reading';
export {followRun} from './run';
export {findSeries} from './series';
export {changeSetting, createSetting, learn, type Setting} from './setting';
export {statusOfState} from './status';
export {runSteps, type Step} from './steps';
export {flipSwitch, readSwitches} from './switches';
export {useAppliance} from './use-appliance';
export {useCookbook} from './use-cookbook';
export {useOrder} from './use-order';
export {useTrackAppliance} from './use-track-appliance';
