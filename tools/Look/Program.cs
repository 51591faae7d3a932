using Look;
using Walks;

if (args is ["--list"])
{
    Stage.Open();
    foreach (var name in SceneList.Names) Console.WriteLine(name);
    return 0;
}
if (args is ["--games"])
{
    foreach (var name in WalkThrough.Names) Console.WriteLine(name);
    return 0;
}
if (args is ["--sheet", var output, var cell, .. var files] && int.TryParse(cell, out var size) && files.Length > 0)
    return ContactSheet.Make(output, size, files);
if (args is ["--texts", var language, var sheet, .. var places]) return Texts.Read(language, sheet, places);
var (listens, plays, varies) = (args is ["--listen", ..], args is ["--play", ..], args is ["--variants", ..]);
if (Options.Read(listens || plays || varies ? args[1..] : args) is not { } options)
{
    Console.Error.WriteLine(Options.Help);
    return 2;
}
return listens ? Listener.Record(options)
    : plays ? options.ShowsSteps ? StepFilm.Make(options) : PlaySheet.Make(options)
    : varies ? Variants.Make(options) : Photographer.Take(options);
