export { ProfessionalSplashScreen } from './ProfessionalSplashScreen';
