/**
 * Widens the bundler's view from this page's folder to the repository three folders up.
 */
const path = require('node:path');

const config = require('expo/metro-config').getDefaultConfig(__dirname);
config.watchFolders = [path.resolve(__dirname, '../../..')];
module.exports = config;
