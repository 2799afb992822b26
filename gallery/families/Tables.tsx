/*
 * Draws a table of payment cards for the gallery, once with four sample rows and once with none.
 * CardTable hands Table its rows together with the callbacks that filter, search, sort and draw
 * them, while the search bar, filter buttons, header and body are nested inside Table as children.
 * The rows are constants, so nothing has to be loaded first.
 */
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {getGridStyle, Table} from '@/components/kit/lists/Table';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {Family} from '../types';

/**
 * The number is text so that leading zeros survive: '0005' held as a number would be drawn as 5.
 */
type Card = {id: string; holder: string; number: string; status: 'active' | 'new'; limit: number};

/**
 * Each id has to be unique, because keyExtractor uses it as the key of the row.
 */
const CARDS: Card[] = [
    {id: '1', holder: 'Amara Okafor', number: '4242', status: 'active', limit: 5000},
    {id: '2', holder: 'Jonas Lindqvist', number: '1881', status: 'new', limit: 1200},
    {id: '3', holder: 'Mei Tanaka', number: '0005', status: 'active', limit: 8000},
    {id: '4', holder: 'Priya Raman', number: '3782', status: 'active', limit: 2500},
];
/**
 * compareItems tests for the key 'limit', so a new name for that key has to be changed there too.
 */
const COLUMNS = [
    {key: 'holder', label: 'Cardholder'},
    {key: 'number', label: 'Card'},
    {key: 'limit', label: 'Limit'},
];
/**
 * The option values must equal the status values of a Card, since isItemInFilter looks for
 * card.status among the values it gets. The labels are free text.
 */
const FILTERS = {
    Status: {
        filterType: 'multi-select',
        options: [
            {label: 'Active', value: 'active'},
            {label: 'Not activated', value: 'new'},
        ],
    },
};

/**
 * The default applies only when data is undefined, so the empty array of the second example stays
 * empty and listEmptyContent has its case.
 */
function CardTable({data = CARDS}: {data?: Card[]}) {
    const styles = useThemeStyles();
    return (
        <View style={{height: 420, marginHorizontal: -20}}>
            <Table
                data={data}
                columns={COLUMNS}
                filters={FILTERS}
                isItemInFilter={(card, values) => values.includes(card.status)}
                isItemInSearch={(card, text) => `${card.holder} ${card.number}`.toLowerCase().includes(text.toLowerCase())}
                compareItems={(a, b, {columnKey, order}) => {
                    // Limits are subtracted as numbers: 1200 - 5000 gives -3800, which puts the
                    // smaller limit first.
                    const result = columnKey === 'limit' ? a.limit - b.limit : a.holder.localeCompare(b.holder);
                    // Any order other than 'asc' flips the sign, so -3800 becomes 3800 and the
                    // limit of 5000 comes before 1200.
                    return order === 'asc' ? result : -result;
                }}
                keyExtractor={({id}) => id}
                renderItem={(card) => (
                    <View
                        style={[styles.mh5, styles.mb2, styles.ph4, styles.pv4, styles.highlightBG, styles.br2, styles.flexRow, styles.gap3, getGridStyle(3)]}
                    >
                        <Text style={[styles.textStrong, styles.flex1]}>{card.holder}</Text>
                        <Text style={[styles.textSupporting, styles.flex1]}>{`•••• ${card.number}`}</Text>
                        <Text style={styles.flex1}>{`$${card.limit}`}</Text>
                    </View>
                )}
                listEmptyContent={<Text style={[styles.p5, styles.textSupporting]}>No cards yet</Text>}
            >
                <View style={[styles.ph5, styles.gap3, styles.pb2]}>
                    <Table.SearchBar />
                    <Table.FilterButtons />
                </View>
                <Table.Header />
                <Table.Body />
            </Table>
        </View>
    );
}

export const tables: Family = {
    name: 'Tables',
    examples: [
        {name: 'Cards', isWide: true, render: () => <CardTable />},
        {name: 'Empty', render: () => <CardTable data={[]} />},
    ],
};
