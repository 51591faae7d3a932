using System.Runtime.InteropServices;
using Engine.Hosts;
using SDL;
using SkiaSharp;
using Walks;
using static SDL.SDL3;

namespace Bench;

/// <summary>Draws scene after scene in the same kind of window as the game's, and reports empty pictures and logged errors.</summary>
static unsafe class EveryScene
{
    /// <summary>
    /// The frames for each scene, enough for everything that flies or fades in, and how many of them lie between two pictures.
    /// </summary>
    const int Frames = 90, FramesBetweenPictures = 10;

    /// <summary>
    /// The fewest different colours in a picture, and the share of its pixels that is checked. A scene that never has more is empty, or
    /// something covers it.
    /// </summary>
    const int FewestColours = 50, Share = 16;

    /// <returns>True if no scene had a fault.</returns>
    public static bool Draw(IEnumerable<string> scenes)
    {
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) throw new InvalidOperationException($"There is no screen: {SDL_GetError()}");
        OpenGlSurface.Prepare();
        var window = SDL_CreateWindow("Every scene", 1280, 720, SDL_WindowFlags.SDL_WINDOW_OPENGL);
        using var surface = OpenGlSurface.Open(window)
            ?? throw new InvalidOperationException("There is no graphics card; GAME_OPENGL=1 does without.");
        var faults = new List<string>();
        void Listen(LogKind kind, string text, string source)
        {
            if (kind < LogKind.Error) return;
            lock (faults) faults.Add(text);
        }
        Log.Written += Listen;
        var (count, bad) = (0, 0);
        foreach (var scene in scenes)
        {
            var colours = 0;
            try
            {
                colours = Draw(scene, surface);
            }
            catch (Exception exception)
            {
                Listen(LogKind.Exception, exception.ToString(), scene);
            }
            lock (faults)
            {
                if (colours < FewestColours) faults.Add("there is hardly anything to be seen");
                Console.WriteLine($"{scene}: {colours} colours{string.Concat(faults.Select(fault => $"\n  FAULT {fault}"))}");
                count++;
                if (faults.Count > 0) bad++;
                faults.Clear();
            }
        }
        Log.Written -= Listen;
        Console.WriteLine($"{count} scenes drawn through OpenGL, {bad} with faults");
        return bad == 0;
    }

    /// <returns>The number of colours in the scene's richest picture: some scenes soon give way to the next one.</returns>
    static int Draw(string scene, OpenGlSurface surface)
    {
        var host = new HeadlessHost { WaitsForWorkers = true };
        Player.FinishStartUp();
        Player.FinishLessons();
        Player.OpenRooms();
        PictureShelf.WorksAhead = true;
        if (scene == nameof(Scenes.VideoPlayer))
        {
            host.Start(nameof(Scenes.DebugScene));
            new VideoHandler(nameof(Scenes.DebugScene)).Video("films/arrival.webp").Play();
            host.RunUntil(() => host.Scene.Name == scene);
        }
        else host.Start(scene);
        var colours = 0;
        for (var i = 0; i < Frames; i++)
        {
            host.Step();
            if (i % FramesBetweenPictures == 0) surface.Show(canvas =>
            {
                Painter.DrawScreen(canvas);
                colours = Math.Max(colours, CountColours(canvas.Surface!));
            });
        }
        surface.ForgetUnused();
        return colours;
    }

    static int CountColours(SKSurface surface)
    {
        using var picture = new SKBitmap(new SKImageInfo(Screen.Width, Screen.Height, SKColorType.Rgba8888));
        if (!surface.ReadPixels(picture.Info, picture.GetPixels(), picture.RowBytes, 0, 0))
            throw new InvalidOperationException("The window can't be read.");
        var colours = new HashSet<uint>();
        var pixels = MemoryMarshal.Cast<byte, uint>(picture.GetPixelSpan());
        for (var i = 0; i < pixels.Length; i += Share) colours.Add(pixels[i]);
        return colours.Count;
    }
}
