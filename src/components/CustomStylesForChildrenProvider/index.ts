export {CustomStylesForChildrenProvider} from './CustomStylesForChildrenProvider';
