export {FakeBackground, FakeBackgroundBottom, type FakeBackgroundProps} from './fake-background';
