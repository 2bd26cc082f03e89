import { useContext } from 'react';

import { AuthContext, type AuthContextValue } from './authContext';

export const useAuth = (): AuthContextValue => useContext(AuthContext);
