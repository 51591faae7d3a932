using Engine.Hosts;

Launch.Prepare(forDevelopers: true);
return new WindowHost("Sparkle Tower").Run(SceneLoaderBase.zero_scene);
