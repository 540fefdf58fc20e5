export * from './iconShapes.web';
