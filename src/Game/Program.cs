using Engine.Hosts;

SceneList.AddAll(typeof(Program).Assembly);
return new WindowHost("Sparkle Tower").Run("Yard");
