export {SelectCircle, type SelectCircleProps} from './SelectCircle';
