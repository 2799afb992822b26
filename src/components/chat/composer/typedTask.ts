export type TypedTask = {title: string};
export const readTypedTask = (_reportID: string, _text: string): TypedTask | undefined => undefined;
export function submitTask(_reportID: string, _task: TypedTask): void {}
export function startTask(_reportID: string): void {}
