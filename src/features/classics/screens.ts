import { ClassicsBookDetailScreen as BookDetail } from './detail/ClassicsBookDetailScreen';
import { ClassicsHomeScreen as Home } from './home/ClassicsHomeScreen';
import { onPaper } from './Paper';
import { ClassicsReaderScreen as Reader } from './reader/ClassicsReaderScreen';
import { ClassicsBookshelfScreen as Bookshelf } from './shelf/ClassicsBookshelfScreen';

/** Every screen of this feature by its name; they are fetched together, when the first one opens. */
export const ClassicsHomeScreen = onPaper(Home);
export const ClassicsBookshelfScreen = onPaper(Bookshelf);
export const ClassicsBookDetailScreen = onPaper(BookDetail);
export const ClassicsReaderScreen = onPaper(Reader);
