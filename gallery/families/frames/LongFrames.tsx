/*
 * Renders a selection page and a table with thousands of rows, to show how they cope with length.
 * The records are built once when the module loads; the pages turn them into rows when they
 * render. Opened decides whether a page is there from the start or waits for a press.
 */
import {type ReactNode, useState} from 'react';
import {View} from 'react-native';
import {SelectionScreen} from '@/pages/frames/SelectionScreen';
import {TablePage} from '@/pages/frames/TablePage';
import {PageBox} from '../../PageBox';
import type {Family} from '../../types';
import {buildNames} from '../LongList';

/**
 * The id is the index as text and the code is 40,000 plus the index, so the first record has 0 and
 * 40000.
 */
const VENDORS = buildNames(20_000).map((label, index) => ({id: `${index}`, name: label, glCode: `${40_000 + index}`}));
/**
 * Every fifth category is off, starting with the first: indexes 0, 5, 10 and so on, 1,000 of the
 * 5,000.
 */
const CATEGORIES = buildNames(5000).map((name, index) => ({name, isOn: index % 5 !== 0}));

/** As pages do it, the rows are made from the records when the page opens. */
function Vendors() {
    const choices = VENDORS.map(({id, name, glCode}) => ({value: id, label: name, description: glCode}));
    // The chosen value lies deep in the list: index 12,000, the 12,001st record, with the code
    // 52000.
    return <SelectionScreen testID="Vendors" title="Vendor" choices={choices} value="12000" onChoose={() => false} />;
}

function Categories() {
    // Names serve as keys, so they have to be distinct. The switch handler does nothing, so isOn
    // keeps coming from the records.
    const rows = CATEGORIES.map(({name, isOn}) => ({keyForList: name, text: name, isOn}));
    return (
        <TablePage
            testID="Categories"
            title="Categories"
            rows={rows}
            switches={{label: 'Enable', getText: () => 'Enable', onChange: () => {}}}
            searchLabel="Find category"
            empty={{title: 'No categories yet'}}
            onOpen={() => {}}
        />
    );
}

/** Opened and closed by a button, so that a measurement can tell how long that takes. */
function Opened({name, Page}: {name: string; Page: () => ReactNode}) {
    // The mere presence of "closed" in the query counts, since get returns null only when it is
    // absent. It is read once, on mounting.
    const [isMeasured] = useState(() => new URLSearchParams(location.search).get('closed') !== null);
    const [isOpen, setIsOpen] = useState(!isMeasured);
    // Closing unmounts the page, so each opening builds its rows anew. Without the parameter there
    // is no button and the page stays open.
    return (
        <>
            {isMeasured && <View onClick={() => setIsOpen(!isOpen)} testID={`open-${name}`} style={{height: 40, backgroundColor: 'gray'}} />}
            {isOpen && (
                <PageBox isWide height={700}>
                    <Page />
                </PageBox>
            )}
        </>
    );
}

export const longFrames: Family = {
    name: 'LongFrames',
    examples: [
        {name: '20,000 choices', isWide: true, render: () => <Opened name="choices" Page={Vendors} />},
        {name: 'table of 5,000', isWide: true, render: () => <Opened name="table" Page={Categories} />},
    ],
};
