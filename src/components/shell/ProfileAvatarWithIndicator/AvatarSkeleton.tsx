/*
 * Draws a pulsing circle in place of an avatar that is still loading, in the same size the avatar
 * style utilities give for that size name.
 */
import {Circle} from 'react-native-svg';
import {CONST} from '@/CONST';
import {ContentLoader} from '@/components/kit/status/ContentLoader';
import {useSkeletonSpan} from '@/hooks/app/useSkeletonSpan';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useTheme} from '@/hooks/look/useTheme';

export function AvatarSkeleton({size = CONST.AVATAR_SIZE.SMALL}: {size?: string}) {
    useSkeletonSpan('AvatarSkeleton');
    const theme = useTheme();
    const side = useStyleUtils().getAvatarSize(size);
    // Serves as centre and radius alike: a side of 40 gives a circle around 20, 20 with radius 20,
    // which touches all four edges.
    const radius = side / 2;
    return (
        <ContentLoader animate width={side} height={side} backgroundColor={theme.skeletonLHNIn} foregroundColor={theme.skeletonLHNOut}>
            <Circle cx={radius} cy={radius} r={radius} />
        </ContentLoader>
    );
}
