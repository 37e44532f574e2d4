export {FakeBackground, FakeBackgroundBottom} from './fake-background';
