import {createContext, useContext, useEffect, useState} from 'react';
import {useStableCallback} from '@/hooks/react/useStableCallback';

type TypedField = {
    /** Takes the text of the field as its value. When it is none, the field says why, and gives these words. */
    findFault: () => string | undefined;
    focus: () => void;
};

/** The fields of a form or page whose text may be no value: half a number, or a day that doesn't exist. The value before it must not be saved in its place. */
export class TypedTexts {
    private readonly fields = new Set<TypedField>();

    /** Gives what takes the field out again. */
    add(field: TypedField): () => void {
        this.fields.add(field);
        return () => this.fields.delete(field);
    }

    /** For whoever is about to save: why a text is no value. Its field has the focus by then. */
    findFault(): string | undefined {
        const faults = [...this.fields].map(({findFault, focus}) => ({fault: findFault(), focus}));
        const first = faults.find(({fault}) => fault);
        first?.focus();
        return first?.fault;
    }
}

/** Forms have their own. A page that saves several fields without a form puts one around them. */
export const TypedTextsContext = createContext<TypedTexts | undefined>(undefined);

export const useTypedTexts = (): TypedTexts => useState(() => new TypedTexts())[0];

/** For a field that shows texts which are no value. */
export function useTypedField(field: TypedField): void {
    const texts = useContext(TypedTextsContext);
    const findFault = useStableCallback(field.findFault);
    const focus = useStableCallback(field.focus);
    useEffect(() => texts?.add({findFault, focus}), [texts, findFault, focus]);
}
