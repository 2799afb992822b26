import {useState} from 'react';
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {RadioButtons} from '@/components/kit/buttons/RadioButtons';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {setMergeTransactionKey} from '@/libs/actions/MergeTransaction';
import {
    buildMergeFieldsData,
    getMergeableDataAndConflictFields,
    getMergeFieldUpdatedValues,
    type MergeField,
    readMergeField,
} from '@/libs/model/MergeTransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {formatDay} from '@/libs/text/DateUtils';
import {ROUTES} from '@/ROUTES';
import type {Transaction} from '@/types';
import {ChorePage, ConfirmButton, PageIntro} from '../parts';
import {type MergeRoute, useMergePage} from './useMergeTransactions';

type MergeFieldReviewProps = ReturnType<typeof buildMergeFieldsData>[number] & {
    isMissing: boolean;
    onSelect: (transaction: Transaction, field: MergeField) => void;
};

function MergeFieldReview({field, label, options, isMissing, onSelect}: MergeFieldReviewProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const describe = (value: string) => (field === 'created' ? formatDay(value) : value) || translate('common.none');
    const choose = (transactionID: string) => {
        const chosen = options.find(({transaction}) => transaction.transactionID === transactionID);
        if (chosen) {
            onSelect(chosen.transaction, field);
        }
    };
    return (
        <View style={[styles.mh5, styles.mb3, styles.ph4, styles.pt4, isMissing && styles.pb3, styles.highlightBG, styles.br2]}>
            <Text style={styles.textLabelSupporting}>{label}</Text>
            <RadioButtons
                accessibilityLabel={label}
                items={options.map(({transaction, displayValue}) => ({value: transaction.transactionID, label: describe(displayValue)}))}
                value={options.find(({isSelected}) => isSelected)?.transaction.transactionID ?? null}
                errorText={isMissing ? translate('transactionMerge.detailsPage.chooseOne') : ''}
                onPress={choose}
            />
        </View>
    );
}

/** Asks, for each field in which the two expenses differ, whose value stays. */
export function DetailsReviewPage({route}: MergeRoute) {
    const styles = useThemeStyles();
    const {translate, localeCompare} = useLocalize();
    const {mergeID, mergeTransaction, target, source, reports, isOnSearch, frame} = useMergePage(route);
    const [missing, setMissing] = useState<readonly MergeField[]>([]);
    const comparison = useComputed(
        () => target && source && getMergeableDataAndConflictFields(target, source, localeCompare, reports),
        [target, source, localeCompare, reports],
    );
    const fields = useComputed(
        () => buildMergeFieldsData(comparison?.conflictFields ?? [], target, source, mergeTransaction, translate, reports),
        [comparison, target, source, mergeTransaction, translate, reports],
    );

    const choose = (transaction: Transaction, field: MergeField) => {
        setMissing((before) => before.filter((one) => one !== field));
        setMergeTransactionKey(mergeID, {
            ...getMergeFieldUpdatedValues(transaction, field, readMergeField(transaction, field), reports),
            selectedTransactionByField: {...mergeTransaction?.selectedTransactionByField, [field]: transaction.transactionID},
        });
    };

    const goOn = () => {
        const open = fields.filter(({options}) => !options.some(({isSelected}) => isSelected)).map(({field}) => field);
        setMissing(open);
        if (comparison && open.length === 0) {
            // Stored only now: the expenses are read from the same record, so storing it whenever it is worked out would go round in circles.
            setMergeTransactionKey(mergeID, comparison.mergeableData);
            Navigation.navigate(ROUTES.MERGE_TRANSACTION_CONFIRMATION_PAGE.getRoute(mergeID, Navigation.getActiveRoute(), isOnSearch));
        }
    };

    return (
        <ChorePage {...frame} testID="DetailsReviewPage" title={translate('transactionMerge.detailsPage.header')}>
            <ScrollView>
                <PageIntro>{translate('transactionMerge.detailsPage.intro')}</PageIntro>
                {fields.map((row) => (
                    <MergeFieldReview {...row} key={row.field} isMissing={missing.includes(row.field)} onSelect={choose} />
                ))}
            </ScrollView>
            <FixedFooter style={styles.pt3}>
                <ConfirmButton
                    text={translate('common.continue')}
                    error={missing.length > 0 ? translate('transactionMerge.detailsPage.chooseAll') : undefined}
                    onPress={goOn}
                />
            </FixedFooter>
        </ChorePage>
    );
}
