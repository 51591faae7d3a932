using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;

namespace Engine.Hosts;

/// <summary>
/// Loads native libraries from <c>assets/libraries</c>, where a published game keeps them, so that a player who opens its folder finds
/// little more than the program. Without that folder, .NET looks for them as usual.
/// </summary>
static class Libraries
{
#pragma warning disable CA2255 // The first native call may come from any class and any thread.
    [ModuleInitializer]
#pragma warning restore CA2255
    public static void Find()
    {
        foreach (var type in (Type[])[typeof(SDL3), typeof(SKCanvas), typeof(HarfBuzzSharp.Buffer)])
            NativeLibrary.SetDllImportResolver(type.Assembly, (name, _, _) => Load(name));
    }

    static nint Load(string name)
    {
        var folder = Path.Join(Assets.Root, "libraries");
        return Directory.Exists(folder) && Directory.EnumerateFiles(folder, $"*{name}*").FirstOrDefault() is { } file
            ? NativeLibrary.Load(file) : 0;
    }
}
