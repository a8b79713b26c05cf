import type { RootState } from '../state/rootReducer';
import type { UserPermissions } from './UserPermissions';

const NONE: UserPermissions = {};
export const getUserPermissions = (state: RootState) => state.user.permissions ?? NONE;
