export {Hoverable, type HoverableProps} from './Hoverable';
