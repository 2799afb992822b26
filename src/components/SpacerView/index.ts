export {SpacerView} from './SpacerView';
