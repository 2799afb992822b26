import {EmptyStateComponent} from '@/components/kit/layout/EmptyStateComponent';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {CardRowSkeleton} from './CardRowSkeleton';

const PICTURES = ['LedgerraCard'] as const;

/** A workspace that can have cards, before its first one. */
export function EmptyCardView({onIssue}: {onIssue: () => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {LedgerraCard} = useMemoizedLazyIllustrations(PICTURES);
    return (
        <ScrollView style={styles.flex1} contentContainerStyle={styles.flexGrow1}>
            <EmptyStateComponent
                SkeletonComponent={CardRowSkeleton}
                headerMedia={LedgerraCard}
                title={translate('workspace.ledgerraCard.issueFirstCard')}
                subtitle={translate('workspace.card.getStartedIssuing')}
                buttons={[{buttonText: translate('workspace.ledgerraCard.issueCard'), buttonAction: onIssue, success: true}]}
            />
        </ScrollView>
    );
}
