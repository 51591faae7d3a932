// Makes on any system an app that a Mac would start, by reading and writing the headers of its programs.
import { createHash } from 'node:crypto'
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join, relative } from 'node:path'

const program = 0xfeedfacf, severalPrograms = 0xcafebabe, arm64 = 0x0100000c
const segment = 0x19, signature = 0x1d, leastVersion = 0x32, leastVersionOnce = 0x24

/** The least macOS on which all programs and libraries among the files run. An error if Apple's own processors would refuse one. */
export function leastSystem(files) {
  let [least, found] = [0, 0]
  for (const file of files) {
    const data = readFileSync(file)
    for (const start of programsIn(data)) {
      found++
      const commands = commandsOf(data, start)
      if (data.readUInt32LE(start + 4) === arm64 && !commands.has(signature)) throw new Error(`${file} has no signature: macOS won't run it`)
      const version = commands.get(leastVersion) ?? commands.get(leastVersionOnce)
      least = Math.max(least, data.readUInt32LE(version + (commands.has(leastVersion) ? 12 : 8)))
    }
  }
  if (found === 0) throw new Error('There is no program for macOS')
  return `${least >> 16}.${least >> 8 & 255}`
}

function programsIn(data) {
  if (data.length < 32) return []
  if (data.readUInt32LE(0) === program) return [0]
  if (data.readUInt32BE(0) !== severalPrograms) return []
  return Array.from({ length: data.readUInt32BE(4) }, (_, i) => data.readUInt32BE(8 + 20 * i + 8))
}

function commandsOf(data, start) {
  const commands = new Map()
  for (let left = data.readUInt32LE(start + 16), at = start + 32; left > 0; left--, at += data.readUInt32LE(at + 4)) commands.set(data.readUInt32LE(at), at)
  return commands
}

const hashOf = data => createHash('sha256').update(data).digest()

/**
 * Seals a finished app, of which .NET has signed only the program, so that macOS can see that it is whole. Nothing in it may change
 * afterwards.
 */
export function seal(app, files, main) {
  const info = join(app, 'Info.plist')
  const list = listOf(files.filter(file => file !== main && file !== info).map(file => [relative(app, file), hashOf(readFileSync(file))]))
  mkdirSync(join(app, '_CodeSignature'))
  writeFileSync(join(app, '_CodeSignature', 'CodeResources'), list)
  writeFileSync(main, sign(readFileSync(main), hashOf(readFileSync(info)), hashOf(list)))
}

/**
 * The list of an app's files. Its rules say that no others may be there, but for what Finder leaves where somebody has looked. Systems older
 * than the game's would read the two empty lists.
 */
function listOf(files) {
  const escape = text => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;')
  const entries = files.map(([name, hash]) => `<key>${escape(name)}</key><dict><key>hash2</key><data>${hash.toString('base64')}</data></dict>\n`)
  const omit = pattern => `<key>${pattern}</key><dict><key>omit</key><true/><key>weight</key><real>2</real></dict>\n`
  return `<?xml version="1.0" encoding="UTF-8"?>
<plist version="1.0"><dict>
<key>files</key><dict/><key>rules</key><dict/>
<key>files2</key><dict>
${entries.join('')}</dict>
<key>rules2</key><dict>
<key>^.*</key><true/>
${omit('^Info\\.plist$')}${omit('^(.*/)?\\.DS_Store$')}</dict>
</dict></plist>
`
}

/**
 * Adds two hashes to a program's signature, which ends the file. Its first part names a place: from there on stand the hashes of the
 * program's pages, and before it, counted backwards, those of Info.plist, of the signature's conditions, and of the list of files. .NET
 * leaves the first empty and has no room for the third.
 */
function sign(data, info, list) {
  const commands = commandsOf(data, 0)
  const [about, last] = [commands.get(signature), commands.get(segment)] // the last segment holds the signature
  const start = data.readUInt32LE(about + 8)
  const [old, first] = [data.subarray(start), data.readUInt32BE(start + 16)]
  const place = first + old.readUInt32BE(first + 16)
  if (old.readUInt32BE(first + 24) !== 2 || old[first + 37] !== 2) throw new Error('.NET signs programs for macOS in a new way')

  const added = list.length
  const signed = Buffer.concat([old.subarray(0, place - 2 * added), list, old.subarray(place - 2 * added)])
  const laterParts = Array.from({ length: old.readUInt32BE(8) - 1 }, (_, i) => 24 + 8 * i)
  for (const at of [4, ...laterParts, first + 4, first + 16]) signed.writeUInt32BE(old.readUInt32BE(at) + added, at)
  signed.writeUInt32BE(3, first + 24)
  info.copy(signed, place)

  data.writeUInt32LE(signed.length, about + 12)
  const length = data.readUInt32LE(last + 48) + added
  data.writeUInt32LE(length, last + 48)
  data.writeUInt32LE(Math.ceil(length / 0x4000) * 0x4000, last + 32) // its room in memory
  const page = 1 << old[first + 39]
  for (let at = 0, i = 1; at < 32 + data.readUInt32LE(20); at += page, i++) hashOf(data.subarray(at, at + page)).copy(signed, place + i * added)
  return Buffer.concat([data.subarray(0, start), signed])
}
