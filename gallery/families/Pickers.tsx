/*
 * Gallery examples for choosing a country, state, currency or file, and for text shortened in its
 * middle. The live components own the chosen value, feed it back into the kit's picker and update
 * it from the picker's callback. The currency examples also write a small fixed list to the Korund
 * store when they mount. Error variants reuse the same components with other props.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {TextWithMiddleEllipsis} from '@/components/kit/basics/TextWithMiddleEllipsis';
import {UploadFile, type UploadFileProps} from '@/components/kit/files/UploadFile';
import {CountryPicker} from '@/components/kit/pickers/CountryPicker';
import {CurrencySelectionList} from '@/components/kit/pickers/CurrencySelectionList';
import {StatePicker} from '@/components/kit/pickers/StatePicker';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {CurrencyList, FileObject} from '@/types';
import type {Family} from '../types';

const CURRENCIES = {
    AUD: 'Australian Dollar',
    BRL: 'Brazilian Real',
    CHF: 'Swiss Franc',
    EUR: 'Euro',
    GBP: 'British Pound',
    INR: 'Indian Rupee',
    JPY: 'Japanese Yen',
    MXN: 'Mexican Peso',
    NZD: 'New Zealand Dollar',
    USD: 'United States Dollar',
};

/**
 * Turns a code and its name into a full record: EUR becomes {name: 'Euro', symbol: 'EUR', ISO4217:
 * 'EUR'}. The symbol is simply the code. The cast is needed because Object.fromEntries loses the
 * exact keys.
 */
const records = Object.fromEntries(Object.entries(CURRENCIES).map(([code, name]) => [code, {name, symbol: code, ISO4217: code}])) as CurrencyList;

function LiveCurrencies({canSelectMultiple = false}: {canSelectMultiple?: boolean}) {
    // An array in both modes. Single choice replaces it with one code; multiple choice toggles:
    // from EUR, picking USD gives EUR and USD, and picking EUR again leaves USD.
    const [chosen, setChosen] = useState(['EUR']);
    // The lazy initialiser issues the write during the first render, before the list below is
    // rendered, and later renders do not repeat it. An effect would run after that first render.
    const [isStored] = useState(() => Korund.set(KORUNDKEYS.CURRENCY_LIST, records));
    // dataSet is spread in because View's type does not list it.
    return (
        <View style={{height: 420, marginHorizontal: -20}} {...{dataSet: {stored: !!isStored}}}>
            <CurrencySelectionList
                searchInputLabel="Search"
                textInputAutoFocus={false}
                canSelectMultiple={canSelectMultiple}
                initiallySelectedCurrencyCode={canSelectMultiple ? undefined : chosen[0]}
                selectedCurrencies={canSelectMultiple ? chosen : undefined}
                recentlyUsedCurrencies={['USD', 'GBP']}
                onSelect={({currencyCode}) =>
                    setChosen(
                        canSelectMultiple
                            ? chosen.includes(currencyCode)
                                ? chosen.filter((code) => code !== currencyCode)
                                : [...chosen, currencyCode]
                            : [currencyCode],
                    )
                }
            />
        </View>
    );
}

/**
 * An error text also decides the starting values: with one, both fields begin empty. It is shown
 * at the country alone. The two values are independent, so a new country leaves the state as it
 * was.
 */
function LivePlaces({errorText}: {errorText?: string}) {
    const [country, setCountry] = useState(errorText ? '' : 'NZ');
    const [state, setState] = useState(errorText ? '' : 'OR');
    return (
        <View style={{marginHorizontal: -20}}>
            <CountryPicker value={country} onInputChange={setCountry} errorText={errorText} />
            <StatePicker value={state} onInputChange={setState} />
        </View>
    );
}

function LiveUpload(props: Partial<UploadFileProps>) {
    const [files, setFiles] = useState<FileObject[]>([
        {name: 'articles-of-association-orchard-lane-2026.pdf', size: 120_000},
        {name: 'passport.jpg', size: 90_000},
    ]);
    // The spread comes last, so given props win. An example that passes an empty uploadedFiles
    // keeps showing none, even though the local list still changes. Removal compares object
    // identity, so of two files with the same name just the removed one goes.
    return (
        <UploadFile
            buttonText="Choose file"
            uploadedFiles={files}
            onUpload={(added) => setFiles([...files, ...added])}
            onRemove={(removed) => setFiles(files.filter((file) => file !== removed))}
            {...props}
        />
    );
}

export const pickers: Family = {
    name: 'Pickers',
    examples: [
        {name: 'Country and state', render: () => <LivePlaces />},
        {name: 'Country and state: empty, with an error', render: () => <LivePlaces errorText="This field is required." />},
        {name: 'Documents', render: () => <LiveUpload />},
        {name: 'Documents: error', render: () => <LiveUpload errorText="This field is required." uploadedFiles={[]} />},
        {
            name: 'Text that keeps its end',
            // The narrow width is the point: the long file name has to be shortened, while the
            // short one serves as comparison.
            render: () => (
                <View style={{width: 220, gap: 8}}>
                    <TextWithMiddleEllipsis text="receipt-from-the-airport-hotel-in-march.pdf" />
                    <TextWithMiddleEllipsis text="taxi.png" />
                </View>
            ),
        },
        {name: 'Currencies', render: () => <LiveCurrencies />},
        {name: 'Several currencies', render: () => <LiveCurrencies canSelectMultiple />},
    ],
};
