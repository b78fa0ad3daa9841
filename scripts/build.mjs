import { buildApp } from './prepare.mjs';

buildApp();
console.log('The app lies in build/app, for any web server.');
