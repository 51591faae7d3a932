using Bench;
using Game.Infrastructure;

// Without names, the busiest scenes are measured.
Environment.SetEnvironmentVariable("GAME_DATA_DIR", Directory.CreateTempSubdirectory("bench").FullName);
SceneList.AddAll(typeof(SpritesScene).Assembly);
Launch.Prepare();
SceneList.AddAll(typeof(Yard.YardScene).Assembly);
string[] busiest = ["Sprites", "Dolls", "Yard", .. SceneList.Names.Where(name => name.StartsWith("ReceptionFloor"))];
using var card = new Card(1280, 720);
Console.WriteLine($"1280 x 720, {card.Name}");
foreach (var scene in args.Length > 0 ? args : busiest)
    Console.WriteLine(Measurement.Of(scene, card));
