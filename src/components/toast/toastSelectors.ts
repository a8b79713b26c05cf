import type { RootState } from '../../state/rootReducer';

export const getToastState = (state: RootState) => state.toast;
