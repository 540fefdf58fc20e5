export default function ImageViewerHost() {
  return null;
}
