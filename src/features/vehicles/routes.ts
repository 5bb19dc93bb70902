/*
 * Maps the vehicle paths to pages that are imported on demand, with one registration module given
 * for all of them.
 */
import { pagesOf, type Routes } from '#frame/navigation/routes.ts';

const vehicles = pagesOf(() => import('./register.ts'));

/**
 * The check against Routes refuses an unknown path, yet the object's type keeps exactly the keys
 * listed here.
 */
export const vehicleRoutes = {
  '/myVehicles': vehicles(() => import('./garage/MyVehiclesPage.tsx')),
  '/vehicleGalleryHome': vehicles(() => import('./gallery/VehicleGalleryPage.tsx')),
  '/home/guides': vehicles(() => import('./guides/GuidesPage.tsx')),
  '/settings/tutorial_help': vehicles(() => import('./tutorials/HelpTutorialsPage.tsx')),
  '/addCar': vehicles(() => import('./add/AddVehiclePage.tsx')),
  '/uploadDocumentPage': vehicles(() => import('./card/UploadDocumentPage.tsx')),
  '/additionalCarInfo': vehicles(() => import('./details/VehicleAdditionalInfoPage.tsx')),
} satisfies Partial<Routes>;
