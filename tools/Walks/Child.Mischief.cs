namespace Walks;

/// <summary>A child that doesn't know what the game is about, or doesn't care.</summary>
public sealed partial class Child
{
    /// <summary>
    /// Does something at random: it mostly touches and pulls whatever is there, and sometimes follows a hint or plays with the window.
    /// </summary>
    internal void DoAnything()
    {
        if (WarningPanel.Instance is { } question) Tap(Pick([question.cancel_button!, question.accept_button!]).Node);
        switch (Pick(20))
        {
            case < 6: FollowHint(); break;
            case < 10: host.Tap(Anywhere()); break;
            case < 12: host.Tap(Anywhere()).Tap(Pointer.Position); break;
            case < 16: host.Drag(Anywhere(), Anywhere(), Pick(20) / 20f); break;
            case 16: PullAtWindow(); break;
            case 17: host.Minimise().Run(Pick(3)).Minimise(false); break;
            case 18: host.Wheel(Anywhere(), Pick(9) - 4); break;
            case 19 when Pick(4) == 0: host.Press(Key.Escape); break;
        }
        Wait(Pick(15) / 10f);
    }

    /// <summary>Does the worst for a game: faster than any hint, with both hands, or leaving in the middle.</summary>
    internal void DoWorse()
    {
        switch (Pick(10))
        {
            case < 4:
                for (var taps = 2 + Pick(12); taps > 0; taps--) Poke(Anywhere());
                break;
            case < 6: host.Drag((Anywhere(), Anywhere()), (Anywhere(), Anywhere()), Pick(15) / 10f); break;
            case 6:
                Poke(Anywhere());
                TryToLeave();
                break;
            case 7:
                Hold(Anywhere());
                TryToLeave();
                host.Run(Pick(20) / 10f).Release(Anywhere());
                break;
            case 8:
                Hold(Anywhere());
                host.Minimise().Run(Pick(2)).Minimise(false);
                PullAtWindow();
                host.Release(Anywhere());
                break;
            case 9:
                var key = Pick([.. Enum.GetValues<Key>().Where(key => key != Key.Escape)]);
                host.Hold(key).Run(Pick(20) / 10f).LetGo(key);
                break;
        }
        Wait(Pick(5) / 10f);
    }

    /// <summary>Makes the window as wide as a usual one, a tablet or a wide one.</summary>
    void PullAtWindow() => host.Resize(Pick([16, 12, 20]) * Screen.Height / 9, Screen.Height);

    /// <summary>Tries to leave the game, which also happens seldom.</summary>
    void TryToLeave()
    {
        if (Pick(12) == 0) host.Press(Key.Escape);
    }

    /// <summary>Presses for so short a time that only two frames see it.</summary>
    void Poke(Vector2 at) => host.Press(at).Release(at);

    /// <summary>Presses and drags, and keeps the finger down.</summary>
    void Hold(Vector2 at)
    {
        host.Press(at);
        for (var way = Anywhere(); Pick(12) > 0;) host.Move(Vector2.Lerp(Pointer.Position, way, 0.2f));
    }

    /// <summary>
    /// Whether the child mostly touches things in sight. Otherwise it also touches things elsewhere on the stage, and random places.
    /// </summary>
    public bool LooksClosely { get; init; }

    /// <summary>A random place, on something that can be touched or beside everything.</summary>
    Vector2 Anywhere()
    {
        var things = Root.AllBelow<Button>(inactiveToo: false).Select(button => button.Node)
            .Concat(Root.AllBelow<Collider>(inactiveToo: false).Select(collider => collider.Node)).ToArray();
        if (LooksClosely)
        {
            var above = World.Persistent.AllBelow<Button>(inactiveToo: false).Select(button => button.Node);
            var stays = Pick(60) > 0; // the child would never get far otherwise
            things = [.. things.Concat(above).Where(thing => IsSeen(HeadlessHost.PlaceOf(thing)) && !(stays && thing.Name == "Home"))];
        }
        var place = things.Length == 0 || Pick(3) == 0 ? new(-1) : HeadlessHost.PlaceOf(Pick(things));
        return IsSeen(place) ? place : new(Pick(Screen.Width), Pick(Screen.Height));
    }

    static bool IsSeen(Vector2 place) => place.X >= 0 && place.Y >= 0 && place.X < Screen.Width && place.Y < Screen.Height;
}
