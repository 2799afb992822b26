import type {CollectionKey, KorundKey} from '@/korund/types';
import type {FormState} from '@/types';

declare const formValues: unique symbol;

/** The key of a form's record. It knows the values of the form, so `onSubmit` and the draft are typed by it. */
export type FormKey<Values> = KorundKey<FormState & Partial<Values>> & {readonly [formValues]: Values};

/** The key of what has been typed into a form and not been sent yet. */
export type FormDraftKey<Values> = KorundKey<Partial<Values>>;

// The casts below give a text its type. They stand here and in `memberKey` only.

export function key<Value>(text: string): KorundKey<Value> {
    return text as KorundKey<Value>;
}

export function collection<Value>(prefix: `${string}_`): CollectionKey<Value> {
    return prefix as CollectionKey<Value>;
}

export function form<Values>(text: string): FormKey<Values> {
    return text as FormKey<Values>;
}

export function formDraft<Values>(text: `${string}Draft`): FormDraftKey<Values> {
    return text as FormDraftKey<Values>;
}

/** The draft that belongs to a form. */
export function draftKeyOf<Values>(formKey: FormKey<Values>): FormDraftKey<Values> {
    return `${formKey}Draft` as FormDraftKey<Values>;
}
