using Engine.Hosts;
using Film;
using Game.MainMenu;
using SkiaSharp;

// film OUT.webp: films the intro, with its sound beside it as a WAV file.
const int width = 960, height = 540, stepsPerFrame = 4;

if (args is not [var output])
{
    Console.Error.WriteLine("film OUT.webp");
    return 2;
}
// The camera looks closely at large pictures, whose smaller copies have to stay in memory.
SKGraphics.SetResourceCacheTotalByteLimit(1L << 30);
Environment.SetEnvironmentVariable("GAME_DATA_DIR", Directory.CreateTempSubdirectory("film").FullName);
Log.Output = _ => { };
Launch.Prepare();
using var recorder = new SoundRecorder();
var host = new HeadlessHost(width, height).Start(SceneList.NameOf(typeof(IntroFilmScene)));
var reel = new Reel(width, height, TimeSpan.FromSeconds(stepsPerFrame / 60.0));
for (var step = 0; step < IntroFilmScene.Seconds * 60; step++)
{
    if (step % stepsPerFrame == 0) reel.Add(host.Picture());
    host.Step();
}
Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(output))!);
recorder.Save(Path.ChangeExtension(output, ".wav"));
reel.Save(output + ".part");
File.Move(output + ".part", output, overwrite: true);
return 0;
