import {Component, createElement, type PropsWithChildren} from 'react';

let lastTag = 0;

/**
 * Stands for a view that is written in the phone's own language. The toolkit's stand-in gives each view on the screen six functions of its own that
 * record their calls, and making them takes longer than drawing the view.
 */
export default function mockNativeComponent(viewName: string) {
    return class extends Component<PropsWithChildren> {
        static displayName = viewName === 'RCTView' ? 'View' : viewName;

        _nativeTag = ++lastTag;

        blur() {}
        focus() {}
        measure() {}
        measureInWindow() {}
        measureLayout() {}
        setNativeProps() {}

        override render() {
            return createElement(viewName, this.props, this.props.children);
        }
    };
}
