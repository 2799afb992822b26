/** The window of tests has no size, and a page that has no way to go never ends its way out. Import this before anything else. */
Object.defineProperties(document.documentElement, {clientWidth: {value: 1280}, clientHeight: {value: 800}});
