import type {ComponentRef, Ref} from 'react';
import type {ScrollView, ScrollViewProps} from 'react-native';

export type Scroller = ComponentRef<typeof ScrollView>;

export type KeyboardAwareScrollViewProps = ScrollViewProps & {
    /** The room between the focused field and the keyboard. */
    bottomOffset?: number;
    ref?: Ref<Scroller>;
};
