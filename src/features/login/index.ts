/*
 * Wraps the login screen so that a dynamic import fetches its module.
 */
import { lazyView } from '@/components/lazyView';

export const LoginScreen = lazyView(() => import('./LoginScreen'));
