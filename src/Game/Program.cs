using Engine.Hosts;
using Game.Infrastructure;

Launch.Prepare();
return new WindowHost("Sparkle Tower").Run(SceneLoaderBase.zero_scene);
