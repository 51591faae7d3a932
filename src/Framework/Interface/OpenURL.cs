using Engine.Hosts;

namespace Ovra;

/// <summary>Opens a page outside of the game when it is tapped.</summary>
public class OpenURL(string url) : PointerClickBase
{
    protected virtual string GetURL() => url;

    protected override void Click(PointerEvent e) => Device.OpenPage(GetURL());
}
