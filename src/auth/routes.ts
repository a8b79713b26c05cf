import { Welcome } from './welcome/Welcome';

export const entryScreens = {
  Welcome: () => Welcome,
};
