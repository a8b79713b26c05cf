/** Whether the device is worked with a pointer that can hover. */
export const hasMouse = () => false;
