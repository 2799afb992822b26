export {DotIndicatorMessage, type DotIndicatorMessageProps, type Message, type Messages} from './DotIndicatorMessage';
