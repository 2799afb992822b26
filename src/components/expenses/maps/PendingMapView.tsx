/*
 * Fills the space of a map with a picture while the map can't be drawn. Given a title or a
 * subtitle, the plain view hands both to a BlockingView with the picture, and otherwise it shows
 * the picture alone. The explained view picks its words by the state of the connection and passes
 * them to the plain one.
 */
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {Icon} from '@/components/kit/basics/Icon';
import {BlockingView} from '@/components/kit/layout/BlockingViews';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {StyleVariables} from '@/styles';

const PICTURES = ['EmptyStateRoutePending'] as const;

type PendingMapViewProps = {title?: string; subtitle?: string; style?: StyleProp<ViewStyle>; isSmallerIcon?: boolean};

/** Keeps the place of a map that can't be shown yet. */
export function PendingMapView({title = '', subtitle = '', style, isSmallerIcon = false}: PendingMapViewProps) {
    const styles = useThemeStyles();
    const {EmptyStateRoutePending: picture} = useMemoizedLazyLedgerraIcons(PICTURES);
    // Counts for the bare picture alone. The BlockingView gets no size from here, so isSmallerIcon
    // changes nothing once there is a title or subtitle.
    const side = isSmallerIcon ? StyleVariables.iconSizeSuperLarge : StyleVariables.iconSizeUltraLarge;
    return (
        <View style={[styles.mapPendingView, style]} testID="PendingMapView">
            {title || subtitle ? <BlockingView icon={picture} title={title} subtitle={subtitle} /> : <Icon src={picture} width={side} height={side} />}
        </View>
    );
}

/** Keeps a map's place and says why there is none yet. */
export function ExplainedPendingMapView({style}: Pick<PendingMapViewProps, 'style'>) {
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const subtitle = translate(isOffline ? 'distance.mapPending.subtitle' : 'distance.mapPending.onlineSubtitle');
    return <PendingMapView title={translate('distance.mapPending.title')} subtitle={subtitle} style={style} />;
}
