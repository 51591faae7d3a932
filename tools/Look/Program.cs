using Engine.Hosts;
using Look;

if (args is ["--list"])
{
    Stage.Open();
    foreach (var name in SceneList.Names) Console.WriteLine(name);
    return 0;
}
if (Options.Read(args) is not { } options)
{
    Console.Error.WriteLine(Options.Help);
    return 2;
}
return Photographer.Take(options);
