/*
 * Maps the paths of the auth feature to their pages. All but the prelogin page, which is imported
 * outright, are loaded by dynamic import when asked for. The two helpers differ in the register
 * module that goes with their pages.
 */
import { packagedPage, pagesOf, type Routes } from '#frame/navigation/routes.ts';
import preLoginPage from './prelogin/PreLoginPage.tsx';
import './registerWelcome.ts';

const auth = pagesOf(() => import('#blocks/oneTimeCode/register.ts'));
const registration = pagesOf(() => import('#blocks/vehicles/register.ts'));
/**
 * Loaders with a name of their own are used more than once: this one for two paths and as the
 * successor of the first forgotten-password page.
 */
const changePassword = () => import('./password/ChangePasswordPage.tsx');
const retrievedEmail = () => import('./retrieveEmail/RetrieveEmailSuccessPage.tsx');
/**
 * Holds two pages under names of their own, so the routes below wrap each as the default export
 * that the other page modules have.
 */
const legalTexts = () => import('./legal/LegalTextPage.tsx');
const registered = () => import('./quickRegistration/QuickRegistrationSuccessPage.tsx');

/**
 * A path unknown to Routes is a type error, yet the object keeps its exact keys.
 */
export const authRoutes = {
  '/prelogin': packagedPage(preLoginPage),
  '/login': auth(() => import('./login/LoginPage.tsx')),
  '/forgotPasswordFirst': auth(() => import('./password/ForgotPasswordPage.tsx'), { successor: changePassword }),
  '/forgotPasswordSecond': auth(changePassword),
  '/changePassword': auth(changePassword),
  '/changeEmail': auth(() => import('./email/ChangeEmailPage.tsx')),
  '/changePhoneNumber': auth(() => import('./phone/ChangePhonePage.tsx')),
  '/retrieveEmail': auth(() => import('./retrieveEmail/RetrieveEmailPage.tsx'), { successor: retrievedEmail }),
  '/successRetrieveEmail': auth(retrievedEmail),
  '/quick_registration': auth(() => import('./quickRegistration/QuickRegistrationPage.tsx'), { successor: registered }),
  '/quick_registration_success': auth(registered),
  '/carFamily': registration(() => import('./carFamily/CarFamilyPage.tsx')),
  '/registrationSteps': registration(() => import('./registration/RegistrationStepsPage.tsx')),
  '/modelOfInterest': registration(() => import('./modelOfInterest/ModelOfInterestPage.tsx')),
  '/legalContent': auth(() => import('./legal/LegalContentPage.tsx')),
  '/settings/termsConditions': auth(async () => ({ default: (await legalTexts()).termsPage })),
  '/settings/privacyPolicy': auth(async () => ({ default: (await legalTexts()).privacyPolicyPage })),
} satisfies Partial<Routes>;
