export {ActionPageTemplate, type ActionPageTemplateProps} from './action-page-template';
export {ApplianceSkeleton} from './appliance-skeleton';
export {
  type BottomModalHandle,
  BottomModalTemplate,
  type BottomModalTemplateProps,
} from './bottom-modal-template';
export {BottomSheetTemplate, type BottomSheetTemplateProps} from './bottom-sheet-template';
export {CardWithActions, type CardWithActionsProps} from './card-with-actions';
export {DeviceSetupPageTemplate, type DeviceSetupPageTemplateProps} from './device-setup-page-template';
export {FormPage, type FormPageProps} from './form-page';
export {instructionPage} from './instruction-page';
export {KeyboardAvoidingWithSafeAreaTemplate} from './keyboard-avoiding-with-safe-area-template';
export {LoadingPageTemplate, type LoadingPageTemplateProps} from './loading-page-template';
export {PageTemplate, type PageTemplateProps} from './page-template';
export {resultPage} from './result-page';
export {SearchPageTemplate, type SearchPageTemplateProps} from './search-page-template';
export {SeparatedElements, type SeparatedElementsProps} from './separated-elements';
export {StubTemplate, type StubTemplateProps} from './stub-template';
export {waitingPage} from './waiting-page';
export {WebViewTemplate, type WebViewTemplateProps} from './web-view-template';
