export {ActionPageTemplate} from './action-page-template';
export {ApplianceSkeleton} from './appliance-skeleton';
export {
  type BottomModalHandle,
  BottomModalTemplate,
  type BottomModalTemplateProps,
} from './bottom-modal-template';
export {BottomSheetTemplate} from './bottom-sheet-template';
export {CardWithActions} from './card-with-actions';
export {DeviceSetupPageTemplate} from './device-setup-page-template';
export {FormPage, type FormPageProps} from './form-page';
export {instructionPage} from './instruction-page';
export {KeyboardAvoidingWithSafeAreaTemplate} from './keyboard-avoiding-with-safe-area-template';
export {LoadingPageTemplate} from './loading-page-template';
export {NotLoaded} from './not-loaded';
export {PageBody, PageEnd, PageTemplate} from './page-template';
export {resultPage} from './result-page';
export {SearchPageTemplate} from './search-page-template';
export {SeparatedElements} from './separated-elements';
export {StubTemplate, type StubTemplateProps} from './stub-template';
export {waitingPage} from './waiting-page';
export {WebViewTemplate} from './web-view-template';
