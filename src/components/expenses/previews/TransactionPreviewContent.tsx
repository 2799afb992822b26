import {StyleSheet, View} from 'react-native';
import {Rect} from 'react-native-svg';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {ContentLoader} from '@/components/kit/status/ContentLoader';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {type ImageAsset, LedgerraIcons} from '@/styles';
import type {Transaction} from '@/types';
import {ExpenseReceipt} from '../receipt/ExpenseReceipt';
import {FIRM_CELL} from '../table';
import type {ExpenseCard} from './describeExpenseCard';

const ICONS = ['Folder', 'Tag'] as const;

type DetailProps = {
    icon?: ImageAsset;
    text: string;
    isError?: boolean /** Keeps its text as long as there is anything else that can give way. */;
    isFirm?: boolean;
};

function Detail({icon, text, isError = false, isFirm = false}: DetailProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    if (!text) {
        return null;
    }
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap1, isFirm ? FIRM_CELL : styles.flexShrink1]}>
            {!!icon && <Icon src={icon} width={12} height={12} fill={isError ? theme.danger : theme.icon} />}
            <Text numberOfLines={1} style={[styles.textLabelSupporting, styles.flexShrink1, isError && {color: styles.formError.color}]}>
                {text}
            </Text>
        </View>
    );
}

export function TransactionPreviewSkeleton() {
    const styles = useThemeStyles();
    return (
        <>
            <View style={styles.expenseCardPicture} />
            <View style={styles.expenseCardLines} testID="TransactionPreviewSkeleton">
                <ContentLoader height={40}>
                    <Rect y={4} width={96} height={8} rx={4} />
                    <Rect y={26} width={160} height={8} rx={4} />
                </ContentLoader>
            </View>
        </>
    );
}

/** The picture and the lines of an expense's card. */
export function TransactionPreviewContent({card, transaction}: {card: ExpenseCard; transaction: Transaction | undefined}) {
    const styles = useThemeStyles();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    if (card.isLoading) {
        return <TransactionPreviewSkeleton />;
    }
    return (
        <>
            <View style={styles.expenseCardPicture}>
                <View style={StyleSheet.absoluteFill}>{!!transaction && <ExpenseReceipt transaction={transaction} />}</View>
            </View>
            <View style={styles.expenseCardLines}>
                <Detail text={card.heading} />
                <View style={[styles.flexRow, styles.alignItemsCenter, styles.justifyContentBetween, styles.gap3]}>
                    {!!card.name && (
                        <Text numberOfLines={1} style={styles.flexShrink1}>
                            {card.name}
                        </Text>
                    )}
                    <Text style={[styles.textStrong, styles.textTabular, styles.flexShrink0]}>{card.amount}</Text>
                </View>
                {!!(card.category || card.tag) && (
                    <View style={[styles.flexRow, styles.gap3]}>
                        <Detail isFirm={!!card.tag} icon={icons.Folder} text={card.category} />
                        <Detail icon={icons.Tag} text={card.tag} />
                    </View>
                )}
                <Detail text={card.share || card.direction} />
                <Detail isError icon={LedgerraIcons.DotIndicator} text={card.problem} />
            </View>
        </>
    );
}
