import { packagedPage, pagesOf, type Routes } from '#frame/navigation/routes.ts';
import preLoginPage from './prelogin/PreLoginPage.tsx';
import './registerWelcome.ts';

const auth = pagesOf(() => import('./register.ts'));
const registration = pagesOf(() => import('./registration/register.ts'));
const changePasswordPage = auth(() => import('./password/ChangePasswordPage.tsx'));

export const authRoutes = {
  '/prelogin': packagedPage(preLoginPage),
  '/login': auth(() => import('./login/LoginPage.tsx')),
  '/forgotPasswordFirst': auth(() => import('./password/ForgotPasswordPage.tsx')),
  '/forgotPasswordSecond': changePasswordPage,
  '/changePassword': changePasswordPage,
  '/changeEmail': auth(() => import('./email/ChangeEmailPage.tsx')),
  '/changePhoneNumber': auth(() => import('./phone/ChangePhonePage.tsx')),
  '/retrieveEmail': auth(() => import('./retrieveEmail/RetrieveEmailPage.tsx')),
  '/successRetrieveEmail': auth(() => import('./retrieveEmail/RetrieveEmailSuccessPage.tsx')),
  '/quick_registration': auth(() => import('./quickRegistration/QuickRegistrationPage.tsx')),
  '/quick_registration_success': auth(() => import('./quickRegistration/QuickRegistrationSuccessPage.tsx')),
  '/carFamily': registration(() => import('./carFamily/CarFamilyPage.tsx')),
  '/registrationSteps': registration(() => import('./registration/RegistrationStepsPage.tsx')),
  '/modelOfInterest': registration(() => import('./modelOfInterest/ModelOfInterestPage.tsx')),
  '/legalContent': auth(() => import('./legal/LegalContentPage.tsx')),
} satisfies Partial<Routes>;
