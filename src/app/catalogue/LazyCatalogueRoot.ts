import { lazyScreen } from '@/core/navigation/lazyScreen';

/** The stories and all that they show load only when somebody asks for them. */
export const LazyCatalogueRoot = lazyScreen('CatalogueRoot', () => import('./CatalogueRoot'));
