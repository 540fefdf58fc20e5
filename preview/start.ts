import { bundlePath } from './page';
import { startServer } from './server';

const port = Number(process.env.PORT) || 8081;

startServer(port)
  .then(async () => {
    // Built now, so that the first look doesn't wait for it.
    await fetch(`http://localhost:${port}${bundlePath}`).then((response) => response.text());
    console.log(`Vorrim 已启动：http://localhost:${port}`);
  })
  .catch((error) => {
    const taken = error.code === 'EADDRINUSE';
    console.error(taken ? `端口 ${port} 已被占用，请用 PORT=8082 npm start 换一个端口。` : error);
    process.exit(1);
  });
