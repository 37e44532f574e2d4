/**
 * The control page of an appliance that cooks: ring, buttons, the card of its program, and a sheet. A family gives what
 * the ring shows by status, and what stands in card and sheet:
 *
 *     <CookingPage {...props} ring={{...rings[status], …times}} sheet={<CookingSheet …>…</CookingSheet>}>
 *       <CookingProgram disabled={…} onSelectProgramPress={…}>
 *         {currentProgram && <ProgramCards cards={[['Режим', currentProgram.name]]} />}
 *       </CookingProgram>
 *     </CookingPage>
 */
export {CookingPage, type CookingPageProps} from './cooking-page';
export {CookingProgram, type CookingProgramProps, ProgramCards} from './cooking-program';
export {CookingSheet} from './cooking-sheet';
