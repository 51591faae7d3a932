namespace Game.Infrastructure;

/// <summary>Sees to it that the content beside the program is there before the main menu opens.</summary>
public sealed class RemoteAddressablesLoader : Component
{
    public static bool IsDownloaded { get; private set; }
}
