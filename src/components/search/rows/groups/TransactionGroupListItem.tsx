/*
 * Draws a group as a header that opens in place, and asks for its expenses while it is open. The
 * open state and the limit live here and are mirrored into the map from the context, from which a
 * newly mounted row starts. Loading is not stored but derived: it lasts until the current mix of
 * limit, count and total has been answered.
 */
import {createContext, use, useEffect, useEffectEvent, useState} from 'react';
import {View} from 'react-native';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {getTotalText} from '@/libs/model/SearchUIUtils';
import {joinLabel, RowCheckbox, RowFrame} from '../RowFrame';
import type {SearchRowProps} from '../types';
import {useRowTicks} from '../useRowTicks';
import {AnimatedCollapsible} from './AnimatedCollapsible';
import type {GroupRow} from './GroupHeader';
import {describeGroup, GroupHeader} from './GroupHeader';
import {TransactionGroupListExpanded} from './TransactionGroupListExpanded';

/**
 * Serves as the first limit and as the growth with each request for more: 20, 40, 60.
 */
const EXPENSES_PER_STEP = 20;

/** How many expenses each open group shows. The list keeps it, so that a group that is scrolled away is still open when it returns. */
export const OpenGroupsContext = createContext<Map<string, number> | undefined>(undefined);

/** A member, a card or a withdrawal, which opens in place. */
export function TransactionGroupListItem(props: SearchRowProps<GroupRow>) {
    const {item, columns, canSelectMultiple, isTabStop, newTransactionID, onCheckboxPress, searchTransactions} = props;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const openGroups = use(OpenGroupsContext);
    // The map is read only on mounting; afterwards the local state leads and the effect below
    // writes it back.
    const [isExpanded, setIsExpanded] = useState(() => !!openGroups?.has(item.keyForList));
    const [limit, setLimit] = useState(() => openGroups?.get(item.keyForList) ?? EXPENSES_PER_STEP);
    const [answered, setAnswered] = useState<string>();
    const ticks = useRowTicks(item);
    const label = useComputed(
        () => joinLabel(...Object.values(describeGroup(item)), translate('searchPage.expenseCount', {count: item.count}), getTotalText(item)),
        [item, translate],
    );

    useEffect(() => {
        if (isExpanded) {
            // The map is changed in place, so this redraws no other row. An entry exists only for
            // an open group, which is what the check on mounting relies on.
            openGroups?.set(item.keyForList, limit);
        } else {
            openGroups?.delete(item.keyForList);
        }
    }, [openGroups, item.keyForList, isExpanded, limit]);

    // Another count or total means that the group's expenses have changed.
    const question = `${limit} ${item.count} ${item.total}`;
    // If the limit goes from 20 to 40, the question no longer matches the answer and loading
    // starts again. Offline it is false, and on reconnecting an unanswered question is asked.
    const isLoading = isExpanded && !isOffline && answered !== question;
    // Reads the latest item and callback without making them reasons to ask again. A group without
    // a query gives undefined, which counts as answered at once.
    const ask = useEffectEvent(() => item.transactionsQueryJSON && searchTransactions(item.transactionsQueryJSON, limit));
    useEffect(() => {
        if (isLoading) {
            // The question is the one held when asking, so a late answer to an older one can't end
            // the wait for the present one.
            void Promise.resolve(ask()).then(() => setAnswered(question));
        }
    }, [isLoading, question]);

    const toggle = () => {
        setIsExpanded(!isExpanded);
        // Opening forgets the last answer, so the expenses are asked for afresh even if the
        // question is the same.
        if (!isExpanded) {
            setAnswered(undefined);
        }
    };
    const checkbox = canSelectMultiple && <RowCheckbox ticks={ticks} onPress={() => onCheckboxPress(item)} />;
    const header = (
        <RowFrame {...props} testID="SearchGroupRow" label={label} ticks={ticks} isHighlighted={!!newTransactionID} onPress={toggle}>
            <GroupHeader item={item} columns={columns} checkbox={checkbox} isExpanded={isExpanded} isTabStop={isTabStop} onDownArrowClick={toggle} />
        </RowFrame>
    );

    // A retry clears the answer too, which turns isLoading on and thereby runs the effect again.
    return (
        <View style={[styles.mh5, styles.mb2, styles.highlightBG, styles.borderRadiusComponentNormal]}>
            <AnimatedCollapsible isExpanded={isExpanded} header={header}>
                <TransactionGroupListExpanded
                    {...props}
                    transactionsVisibleLimit={limit}
                    isLoading={isLoading}
                    onShowMore={() => setLimit(limit + EXPENSES_PER_STEP)}
                    onRetry={() => setAnswered(undefined)}
                />
            </AnimatedCollapsible>
        </View>
    );
}
