export {Text, type TextProps, useIsInsideText} from './Text';
