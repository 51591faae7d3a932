namespace Walks;

/// <summary>A child that doesn't know what the game is about, or doesn't care.</summary>
public sealed partial class Child
{
    /// <summary>Mostly touches and pulls whatever is there; sometimes it does what it is asked for, or plays with the window.</summary>
    internal void DoAnything()
    {
        switch (Pick(20))
        {
            case < 6: FollowHint(); break;
            case < 10: host.Tap(Anywhere()); break;
            case < 12: host.Tap(Anywhere()).Tap(Pointer.Position); break;
            case < 16: host.Drag(Anywhere(), Anywhere(), Pick(20) / 20f); break;
            case 16: host.Resize(Pick([1280, 960, 1600]), 720); break;
            case 17: host.Minimise().Run(Pick(3)).Minimise(false); break;
            case 18: host.Wheel(Anywhere(), Pick(9) - 4); break;
            case 19 when Pick(4) == 0: host.Press(Key.Escape); break;
        }
        Wait(Pick(15) / 10f);
    }

    /// <summary>On something that can be touched, or beside everything.</summary>
    Vector2 Anywhere()
    {
        var things = Root.AllBelow<Button>(inactiveToo: false).Select(button => button.Node)
            .Concat(Root.AllBelow<Collider>(inactiveToo: false).Select(collider => collider.Node)).ToArray();
        var place = things.Length == 0 || Pick(3) == 0 ? new(-1) : HeadlessHost.PlaceOf(Pick(things));
        var isSeen = place.X >= 0 && place.Y >= 0 && place.X < Screen.Width && place.Y < Screen.Height;
        return isSeen ? place : new(Pick(Screen.Width), Pick(Screen.Height));
    }
}
