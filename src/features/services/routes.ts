/*
 * Maps paths to pages that are loaded by dynamic import, each wrapped together with the import of
 * the registrations. The two help paths take different exports of one contact centre module and
 * reshape them as a default export, while two web content paths share a single page.
 */
import { pagesOf, type Routes } from '#frame/navigation/routes.ts';

const services = pagesOf(() => import('./register.ts'));

const contentPage = services(() => import('./content/ContentPage.tsx'));
const contactCentre = () => import('./contact/ContactCentrePage.tsx');

export const serviceRoutes = {
  '/home/faqPage': services(() => import('./faq/FaqPage.tsx')),
  '/help': services(async () => ({ default: (await contactCentre()).helpTab })),
  '/help_registration': services(async () => ({ default: (await contactCentre()).registrationHelp })),
  '/home/web_content_page': contentPage,
  '/web_content_coverage_level_page': contentPage,
  '/home/tradeInRequest': services(() => import('./tradeIn/TradeInRequestPage.tsx')),
  '/media_upload_page': services(() => import('./tradeIn/TradeInMediaUploadPage.tsx')),
  '/extended_warranty_form': services(() => import('./warranty/ExtendedWarrantyFormPage.tsx')),
} satisfies Partial<Routes>;
