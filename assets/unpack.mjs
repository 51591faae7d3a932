// Takes the icons that icons.txt and the lists of the games in icons/ name, and the font, out of their npm packages into unpacked/.
// The build runs this. Several builds may do so at once: whole files and folders appear under their final names.
import { execSync } from 'node:child_process';
import { copyFileSync, existsSync, mkdirSync, mkdtempSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const fonts = { '@expo-google-fonts/nunito': ['700Bold/Nunito_700Bold.ttf', '900Black/Nunito_900Black.ttf'] };
const iconSet = '@iconify-json/fluent-emoji';

process.chdir(dirname(fileURLToPath(import.meta.url)));
if (!installed()) install();
unpackFonts();
unpackIcons();
writeFileSync('unpacked/done', '');

function installed() {
  const { dependencies } = JSON.parse(readFileSync('package.json'));
  return Object.entries(dependencies).every(([name, version]) => {
    const file = join('node_modules', name, 'package.json');
    return existsSync(file) && JSON.parse(readFileSync(file)).version === version;
  });
}

function install() {
  const folder = mkdtempSync('.install-');
  try {
    for (const file of ['package.json', 'package-lock.json', '.npmrc']) copyFileSync(file, join(folder, file));
    execSync('npm ci --loglevel=error', { cwd: folder, stdio: 'inherit' });
    if (installed()) return; // another build was faster
    rmSync('node_modules', { recursive: true, force: true });
    renameSync(join(folder, 'node_modules'), 'node_modules');
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}

function unpackFonts() {
  for (const [name, files] of Object.entries(fonts))
    for (const file of files) write('fonts', file.split('/').pop(), readFileSync(join('node_modules', name, file)));
}

function unpackIcons() {
  const set = JSON.parse(readFileSync(join('node_modules', iconSet, 'icons.json')));
  const lists = ['icons.txt', ...readdirSync('icons').filter(file => file.endsWith('.txt')).map(file => `icons/${file}`)];
  const names = new Map(); // with the place that names it
  for (const list of lists)
    readFileSync(list, 'utf8').split('\n').map(line => line.trim()).forEach((name, i) => {
      if (name && !name.startsWith('#')) names.set(name, `${list}(${i + 1})`);
    });
  let missing = 0;
  for (const [name, place] of names) {
    const other = set.aliases?.[name];
    const icon = { ...set.icons[other?.parent ?? name], ...other };
    if (icon.body) write('icons', name + '.svg', svg(icon, icon.width ?? set.width, icon.height ?? set.height));
    else {
      console.error(`assets/${place}: error ICON: ${iconSet} has no icon named "${name}"`);
      missing++;
    }
  }
  if (missing) process.exit(1);
  for (const file of readdirSync('unpacked/icons')) if (!names.has(file.replace('.svg', ''))) rmSync(join('unpacked/icons', file));
}

function svg({ body, hFlip }, width, height) {
  body = body.replace(/(.*)(<defs>.*?<\/defs>)/s, '$2$1'); // first what is used, then where: the game reads such files much faster
  const content = hFlip ? `<g transform="translate(${width} 0) scale(-1 1)">${body}</g>` : body;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>\n`;
}

function write(folder, name, content) {
  mkdirSync(join('unpacked', folder), { recursive: true });
  const part = join('unpacked', `${name}.${process.pid}`);
  writeFileSync(part, content);
  renameSync(part, join('unpacked', folder, name));
}
