import { buildApp } from './prepare.mjs';

buildApp();
console.log('The app is in build/app. Any web server can serve it.');
