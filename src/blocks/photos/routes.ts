/*
 * Maps the paths of the photo pages to loaders, which import a page's module only when called and
 * answer its default export.
 */
import type { Routes } from '#frame/navigation/routes.ts';

export const photoRoutes = {
  '/camera': { load: async () => (await import('./capture/CameraPage.tsx')).default },
  '/previewCameraImage': { load: async () => (await import('./preview/PhotoPreviewPage.tsx')).default },
  '/multipleAttachmentsPreview': {
    load: async () => (await import('./attachments/AttachmentPreviewPage.tsx')).default,
  },
} satisfies Partial<Routes>;
