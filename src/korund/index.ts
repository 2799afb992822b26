export * from './follow';
export * from './isSaved';
export * from './korund';
export {isEqual} from './merge';
export type {KorundOptions, LogProblem, SealedFields, Sealer} from './options';
export type {KorundStorage} from './storage/types';
export * from './types';
export * from './useKorund';
