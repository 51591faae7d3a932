using Engine.Hosts;
using Game.Infrastructure;

Launch.Prepare(forDevelopers: true);
return new WindowHost("Sparkle Tower").Run(SceneLoaderBase.zero_scene);
