using Look;

if (args is ["--list"])
{
    Stage.Open();
    foreach (var name in SceneList.Names) Console.WriteLine(name);
    return 0;
}
if (args is ["--sheet", var output, var cell, .. var files] && int.TryParse(cell, out var size) && files.Length > 0)
    return ContactSheet.Make(output, size, files);
var listens = args is ["--listen", ..];
if (Options.Read(listens ? args[1..] : args) is not { } options)
{
    Console.Error.WriteLine(Options.Help);
    return 2;
}
return listens ? Listener.Record(options) : Photographer.Take(options);
