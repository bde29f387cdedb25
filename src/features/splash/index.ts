export { ProfessionalSplashScreen } from './ProfessionalSplashScreen';
export { WaitingView } from './WaitingView';
