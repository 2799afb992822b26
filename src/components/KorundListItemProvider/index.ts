export {KorundListItemProvider} from './KorundListItemProvider';
