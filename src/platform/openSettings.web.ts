/** No page can open the settings of its browser. */
export const openSettings = () => {};
