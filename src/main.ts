import '#ui/theme/theme.css';
// The start reads settings and states first of all: their web parts come with it, not one after the other.
import '@capacitor/filesystem/dist/esm/web';
import '@capacitor/preferences/dist/esm/web';
import { startApp } from '#app/startApp.tsx';

void startApp();
