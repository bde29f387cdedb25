/*
 * Draws SVG pictures on request for characters, people, book covers, articles and scenarios. The
 * exported functions build the URLs that other routes hand out, and the routes below answer them,
 * so path and file name must change in both places together.
 */
import { ARTICLE_PICTURES } from '../content/articles/pictures';
import { CHARACTERS } from '../content/characters';
import { BOOKS } from '../content/classics';
import { lookOf } from '../content/community/faces';
import { PEOPLE } from '../content/community/people';
import { SCENARIO_PICTURES } from '../content/scenarioPictures';
import { bytes, notFound, type Reply } from '../http/reply';
import { openRoute, type Route } from '../http/route';
import { type Drawing, drawCover, drawFace, drawPicture } from '../pictures';

export const characterPicture = (origin: string, id: string): string =>
  `${origin}/pictures/characters/${id}.svg`;

export const scenarioPicture = (origin: string, id: string): string =>
  `${origin}/pictures/scenarios/${id}.svg`;

export const articlePicture = (origin: string, id: string): string =>
  `${origin}/pictures/articles/${id}.svg`;

export const bookCover = (origin: string, slug: string): string =>
  `${origin}/pictures/classics/${slug}.svg`;

/**
 * Pictures may be cached for a day, so a changed drawing can appear late under the same URL.
 */
const picture = (svg: string): Reply =>
  bytes(Buffer.from(svg), 'image/svg+xml', { 'cache-control': 'public, max-age=86400' });

/**
 * Makes the route for one folder; `all` is keyed by the id without the `.svg` ending.
 */
const drawings = (folder: string, all: Readonly<Record<string, Drawing | undefined>>): Route =>
  openRoute('GET', `/pictures/${folder}/:name`, ({ params }) => {
    const drawing = all[params.name!.replace(/\.svg$/, '')];
    // Asks for `shapes` and not just for an entry, because a name like `constructor` finds an
    // inherited member on a plain object.
    if (!drawing?.shapes) throw notFound('Picture');
    return picture(drawPicture(drawing));
  });

export const pictureRoutes: readonly Route[] = [
  openRoute('GET', '/pictures/characters/:name', ({ params }) => {
    const character = CHARACTERS.find(({ id }) => `${id}.svg` === params.name);
    if (!character) throw notFound('Picture');
    return picture(drawFace(character.face));
  }),
  openRoute('GET', '/pictures/people/:name', ({ params }) => {
    // People are addressed by their place in the list, so `3.svg` is the fourth person and
    // `03.svg` nobody. Reordering `PEOPLE` gives existing URLs other faces.
    const place = PEOPLE.findIndex((_, index) => `${index}.svg` === params.name);
    if (place < 0) throw notFound('Picture');
    return picture(drawFace(lookOf(place)));
  }),
  openRoute('GET', '/pictures/classics/:name', ({ params }) => {
    // The ending is optional here, since it is just stripped; characters and people need it.
    const book = BOOKS[params.name.replace(/\.svg$/, '')];
    if (!book) throw notFound('Picture');
    return picture(drawCover(book.title, book.author, book.cover));
  }),
  drawings('articles', ARTICLE_PICTURES),
  drawings('scenarios', SCENARIO_PICTURES),
];
