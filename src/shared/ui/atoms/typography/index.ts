export {Typography, type TypographyProps} from './typography';
