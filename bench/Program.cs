using Bench;
using Game;
using Walks;

// bench --rounds GAME NUMBER [FRAMES A SECOND [HABIT]]: how its rounds end, and how long they take. The child may have a habit: "clings",
// "slips", "repeats", "pulls", "careful", "otherWay", "leavesOn", "rubsOn", "trembles" or "strays".
// bench --journey [GAME...]: one player from the first start through all games, with pauses, and what the program holds.
// bench --journey --unseen [GAME...]: the same in a few minutes, without pictures.
// bench --tireless [--seed N] [--hours H] [--date DAY]: a child that touches everything, all over the game, for hours of game time.
// bench --errands [--floor SCENE]: how often a child with a shaky hand fails to bring dolls and things where it wants.
// bench --draw [SCENE...]: draws these scenes, or all of the game, in a window, and fails if one logs an error or stays empty.
// bench [SCENE...] [--games [GAME...]]: without any name, the busiest scenes and every game.
Player.BeginsAnewEachRun("bench");
Launch.Prepare();
string[] playable = [.. SceneList.Names.Where(name => name != Ovra.SceneLoaderBase.none_scene)];
SceneList.AddAll(typeof(SpritesScene).Assembly);
SceneList.AddAll(typeof(Yard.YardScene).Assembly);
if (args is ["--rounds", var played, var number, ..])
{
    var habit = args.Length > 4 ? Enum.Parse<Habit>(args[4], ignoreCase: true) : Habit.None;
    Rounds.Play(played, int.Parse(number), args.Length > 3 ? int.Parse(args[3]) : 60, habit);
    return;
}
if (args is ["--errands", .. var wishes])
{
    Errands.Run(wishes);
    return;
}
if (args is ["--draw", .. var wanted])
{
    Environment.ExitCode = EveryScene.Draw(wanted.Length > 0 ? wanted : playable) ? 0 : 1;
    return;
}
string[] busiest = ["Sprites", "Dolls", "Yard", .. SceneList.Names.Where(name => name.StartsWith("ReceptionFloor"))];
if (args is ["--journey", "--unseen", .. var places])
{
    Environment.ExitCode = Journey.Play(places, card: null) ? 0 : 1;
    return;
}
if (args is ["--tireless", .. var options])
{
    var isWell = Tireless.Play(options);
    if (isWell == null) Console.Error.WriteLine(Tireless.Help);
    Environment.ExitCode = isWell switch { true => 0, false => 1, null => 2 };
    return;
}
if (args is ["--journey", .. var stops])
{
    using var window = new Card(1280, 720);
    Environment.ExitCode = Journey.Play(stops, window) ? 0 : 1;
    return;
}
var scenes = args.TakeWhile(name => name != "--games").ToArray();
var games = args.Skip(scenes.Length + 1).ToArray();
using var card = new Card(1280, 720);
Console.WriteLine($"1280 x 720, {card.Name}");
foreach (var scene in args.Length > 0 ? scenes : busiest) Console.WriteLine(Measurement.Of(scene, card));
if (args.Length > 0 && scenes.Length == args.Length) return;
foreach (var game in games.Length > 0 ? games : WalkThrough.Names) Console.WriteLine(GamePlay.Measure(game, card));
