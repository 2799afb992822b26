import {createContext, type ReactNode, useContext, useEffect, useMemo, useState} from 'react';
import {isEmptyObject} from '@/common/isEmptyObject';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {Session} from '@/types';

/** What stands on a card. It is never stored. */
export type CardDetailsOfHolder = {pan?: string; expiration?: string; cvv?: string};

type ByCardID<Value> = Readonly<Record<string, Value>>;
type Setter<Value> = (update: (known: ByCardID<Value>) => ByCardID<Value>) => void;

export type LedgerraCardContextValue = {
    cardsDetails: ByCardID<CardDetailsOfHolder>;
    setCardsDetails: Setter<CardDetailsOfHolder>;
    isCardDetailsLoading: ByCardID<boolean>;
    setIsCardDetailsLoading: Setter<boolean>;
    /** Keys of texts. Empty: there is no error. */
    cardsDetailsErrors: ByCardID<string>;
    setCardsDetailsErrors: Setter<string>;
};

const NOTHING = {};
const doNothing = () => {};

const LedgerraCardContext = createContext<LedgerraCardContextValue>({
    cardsDetails: NOTHING,
    setCardsDetails: doNothing,
    isCardDetailsLoading: NOTHING,
    setIsCardDetailsLoading: doNothing,
    cardsDetailsErrors: NOTHING,
    setCardsDetailsErrors: doNothing,
});

const READ_OPTIONS = {selector: (session: Session | undefined) => session?.accountID};

/** Keeps revealed numbers and codes in memory while the app runs, and only for the account to which they were shown. */
export function LedgerraCardContextProvider({children}: {children: ReactNode}) {
    const [accountID] = useKorundWithSnapshot(KORUNDKEYS.SESSION, READ_OPTIONS);
    const [cardList] = useKorundWithSnapshot(KORUNDKEYS.CARD_LIST);
    const [ownerID, setOwnerID] = useState(accountID);
    const [cardsDetails, setCardsDetails] = useState<ByCardID<CardDetailsOfHolder>>(NOTHING);
    const [isCardDetailsLoading, setIsCardDetailsLoading] = useState<ByCardID<boolean>>(NOTHING);
    const [cardsDetailsErrors, setCardsDetailsErrors] = useState<ByCardID<string>>(NOTHING);
    // While drawing: nobody else's page may show them even once.
    if (ownerID !== accountID) {
        setOwnerID(accountID);
        setCardsDetails(NOTHING);
        setIsCardDetailsLoading(NOTHING);
        setCardsDetailsErrors(NOTHING);
    }

    // A card that has changed may have got what was missing.
    useEffect(() => {
        setCardsDetailsErrors((known) => {
            const kept = Object.entries(known).filter(([cardID]) => !isEmptyObject(cardList?.[cardID]?.errors));
            return kept.length === Object.keys(known).length ? known : Object.fromEntries(kept);
        });
    }, [cardList]);

    const value = useMemo(
        () => ({cardsDetails, setCardsDetails, isCardDetailsLoading, setIsCardDetailsLoading, cardsDetailsErrors, setCardsDetailsErrors}),
        [cardsDetails, isCardDetailsLoading, cardsDetailsErrors],
    );
    return <LedgerraCardContext value={value}>{children}</LedgerraCardContext>;
}

export const useLedgerraCardContext = (): LedgerraCardContextValue => useContext(LedgerraCardContext);
