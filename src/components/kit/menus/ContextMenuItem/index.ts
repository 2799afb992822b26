export {BaseMiniContextMenuItem} from './BaseMiniContextMenuItem';
export {ContextMenuItem} from './ContextMenuItem';
