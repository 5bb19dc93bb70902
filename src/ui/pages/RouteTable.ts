import { createContext } from 'react';
import type { Route, Routes } from '#frame/navigation/routes.ts';

/** The app's route table, for the views that show pages. */
export const RouteTable = createContext((path: keyof Routes): Route => {
  throw new Error(`Nobody has named the page of ${path}.`);
});
