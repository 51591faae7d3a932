namespace Engine.Hosts;

/// <summary>
/// Tells whether the window should be drawn by OpenGL. Without a card, a driver can still offer OpenGL and do the card's work by processor.
/// The game's own drawing by processor is then as fast, with half the memory. <c>GAME_OPENGL</c> overrules this: 1 takes any OpenGL, 0
/// takes none.
/// </summary>
static class GraphicsCard
{
    /// <summary>The device files of graphics cards on Linux. Without any of them, no driver has to be loaded.</summary>
    static readonly string[] devices = ["/dev/dri", "/dev/nvidiactl", "/dev/dxg"];

    static readonly string[] withoutCard = ["llvmpipe", "softpipe", "swrast", "SwiftShader", "Software", "GDI Generic", "Basic Render"];

    static readonly string? asked = Environment.GetEnvironmentVariable("GAME_OPENGL");

    public static bool MayBeThere => asked switch
    {
        "1" => true,
        "0" => false,
        _ => !OperatingSystem.IsLinux() || devices.Any(Path.Exists),
    };

    /// <param name="renderer">The name that OpenGL returns for its renderer.</param>
    public static bool Draws(string renderer) =>
        asked == "1" || !withoutCard.Any(name => renderer.Contains(name, StringComparison.OrdinalIgnoreCase));
}
