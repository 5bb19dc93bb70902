import { useContext } from 'react';
import { ViewLife } from '#core/useHolder.ts';

/** Closes the page in which it is used with a result, and no other page if the user has turned to one meanwhile. */
export const useClosePage = () => useContext(ViewLife).end;
