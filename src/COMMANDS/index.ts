export type {Command, CommandParameters, ReadCommand, SideEffectRequestCommand, WriteCommand, WriteCommandsWith} from './parameters';
export {READ_COMMANDS} from './read';
export {SIDE_EFFECT_REQUEST_COMMANDS} from './sideEffect';
export {WRITE_COMMANDS} from './write';
