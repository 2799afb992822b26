/** One choice of a popup. */
export type SelectPopupItem<Value extends string = string> = {text: string; value: Value};
