using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;

namespace Engine.Hosts;

/// <summary>
/// A published game keeps its native libraries in <c>assets/libraries</c>, so that a player who opens its folder finds little more than the
/// program. Where there is no such folder, .NET looks for them as usual.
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
