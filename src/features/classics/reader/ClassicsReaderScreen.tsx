export const ClassicsReaderScreen = () => null;
