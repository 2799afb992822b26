import {type Ref, type RefCallback, useMemo} from 'react';
import {mergeRefs} from '@/common/mergeRefs';

/** One reference for an element that both its component and the caller want to hold. It stays the same while they do. */
export function useMergedRefs<Instance>(ownRef: Ref<Instance> | undefined, givenRef: Ref<Instance> | undefined): RefCallback<Instance> {
    return useMemo(() => mergeRefs(ownRef, givenRef), [ownRef, givenRef]);
}
