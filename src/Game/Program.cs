using Engine.Hosts;
using Game;

// What takes long to read for the first picture is read by several threads while the window opens.
Task.Run(() => OvraSettings.settings);
return new WindowHost("Sparkle Tower").Run(SceneLoaderBase.zero_scene, "ui/loading/background", "ui/icon", () =>
{
    Launch.Prepare(forDevelopers: true);
    Task.Run(() => SkeletonData.Load("doll")).ContinueWith(done => World.Fail(done.Exception!), TaskContinuationOptions.OnlyOnFaulted);
    Task.Run(() => ReadyDolls.Count);
});
