/** Laptops with a touch screen are used with a pointer, so what counts is the device's main way of pointing. */
export const canUseTouchScreen = (): boolean => typeof matchMedia === 'function' && matchMedia('(hover: none) and (pointer: coarse)').matches;
