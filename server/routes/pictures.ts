import { ARTICLE_PICTURES } from '../content/articles/pictures';
import { CHARACTERS } from '../content/characters';
import { bytes, notFound, type Reply } from '../http/reply';
import { openRoute, type Route } from '../http/route';
import { drawFace, drawPicture, drawScene, isMotif, type Motif } from '../pictures';

export const characterPicture = (origin: string, id: string): string =>
  `${origin}/pictures/characters/${id}.svg`;

export const scenePicture = (origin: string, motif: Motif, hue: number): string =>
  `${origin}/pictures/scenes/${motif}-${hue}.svg`;

export const articlePicture = (origin: string, id: string): string =>
  `${origin}/pictures/articles/${id}.svg`;

const picture = (svg: string): Reply =>
  bytes(Buffer.from(svg), 'image/svg+xml', { 'cache-control': 'public, max-age=86400' });

export const pictureRoutes: readonly Route[] = [
  openRoute('GET', '/pictures/characters/:name', ({ params }) => {
    const character = CHARACTERS.find(({ id }) => `${id}.svg` === params.name);
    if (!character) throw notFound('Picture');
    return picture(drawFace(character.face));
  }),
  openRoute('GET', '/pictures/articles/:name', ({ params }) => {
    const scene = ARTICLE_PICTURES[params.name.replace(/\.svg$/, '')];
    if (!scene?.shapes) throw notFound('Picture');
    return picture(drawPicture(scene.back, scene.shapes));
  }),
  openRoute('GET', '/pictures/scenes/:name', ({ params }) => {
    const [, motif = '', hue] = /^([a-z]+)-(\d{1,3})\.svg$/.exec(params.name) ?? [];
    if (!isMotif(motif)) throw notFound('Picture');
    return picture(drawScene(motif, Number(hue) % 360));
  }),
];
