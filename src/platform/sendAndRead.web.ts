import type * as phone from './sendAndRead';

export const sendAndRead: typeof phone.sendAndRead = async (url, init) => {
  const response = await fetch(url, init);
  return { response, text: await response.text() };
};
