import {createContext, type ReactNode, use} from 'react';
import {Platform, View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {buildColumnHeaders} from '@/libs/model/SearchUIUtils';
import type {SearchColumnType, TableColumnSizes} from '@/types';
import {getColumnStyle} from './columnStyles';

const ColumnContext = createContext<SearchColumnType | undefined>(undefined);

/** The box of a column in a line of a table. */
export function TableCell({column, sizes, children}: {column: SearchColumnType; sizes?: TableColumnSizes; children: ReactNode}) {
    return (
        <View style={getColumnStyle(column, sizes)}>
            <ColumnContext value={column}>{children}</ColumnContext>
        </View>
    );
}

/**
 * Rows are controls and no part of a table, so who hears them learns each column's name before its value. A cell that is empty says nothing. On phones a row
 * has one label.
 */
export function ColumnName() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const column = use(ColumnContext);
    const titleKey = column && Platform.OS === 'web' ? buildColumnHeaders([column])[0]?.translationKey : undefined;
    return !!titleKey && <Text style={styles.forScreenReaderOnly}>{translate(titleKey)}</Text>;
}
