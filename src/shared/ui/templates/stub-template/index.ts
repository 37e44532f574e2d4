export {StubTemplate, type StubTemplateProps} from './stub-template';
