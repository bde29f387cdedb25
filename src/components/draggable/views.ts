/** All views that follow a finger. Their library is heavy; nothing else may import them, or it comes with the first screen. */
export { SwipeRow } from '../lists/SwipeRow';
export { PresentSheet } from '../overlays/PresentSheet';
export { CropArea } from '../pictures/CropArea';
export { PagePile } from '../pages/PagePile';
