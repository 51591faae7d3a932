using Game.Kit.Fingers;
using Game.Kit.Hints;
using Game.Kit.Panels;

namespace Walks;

/// <summary>What a child does who follows the game's own help.</summary>
public sealed partial class Child
{
    /// <summary>A gesture that never lets go, such as a circle, is copied for so long.</summary>
    const float LongestGesture = 3;

    /// <summary>So long the hand may be up between two taps of one gesture.</summary>
    const float BetweenTaps = 0.2f;

    /// <summary>
    /// Chooses from every panel that opens and does what the helping hand shows, until the game is finished. A game that wants more than that
    /// does it in between: <c>child.PlayAlong(() =&gt; oven.IsOpen)</c>.
    /// </summary>
    public void PlayAlong(Func<bool>? until = null)
    {
        until ??= () => Root.Find("OK") is { IsLive: true };
        for (var idle = Time.RealNow; !until();)
        {
            if (!FollowHint()) host.Step();
            else idle = Time.RealNow;
            if (Time.RealNow - idle > Patience) throw new StuckException($"nothing told what to do for {Patience} s");
        }
    }

    /// <summary>False if the game shows nothing to do at this moment.</summary>
    public bool FollowHint()
    {
        if (Root.AllBelow<SelectableItemsPanel>(inactiveToo: false).FirstOrDefault(panel => panel is { Mover.IsShown: true, Selected: not null }) is { } panel) Choose(panel);
        else if (Hand is { IsPressed: true }) FollowHand();
        else if (Root.GetBelow<MixHintAnimator>(inactiveToo: false) is { } swirl) Stir(swirl.Node);
        else return false;
        return true;
    }

    static Finger? Hand => Root.AllBelow<Finger>(inactiveToo: false).FirstOrDefault();

    /// <summary>Watches the hand until it lets go, and does the same.</summary>
    void FollowHand()
    {
        var seen = new List<(Vector2 Tip, bool IsPressed)>();
        for (float up = 0, time = 0; Hand is { } hand && up < BetweenTaps && time < LongestGesture; time += Time.RealDelta)
        {
            seen.Add((hand.Tip, hand.IsPressed));
            up = hand.IsPressed ? 0 : up + Time.RealDelta;
            host.Step();
        }
        Begin("following the hand");
        var isDown = false;
        foreach (var (tip, isPressed) in seen)
        {
            if (isPressed == isDown) host.Move(tip);
            else if (isPressed) host.Press(tip);
            else host.Release(tip);
            isDown = isPressed;
        }
        if (isDown) host.Release(seen[^1].Tip);
    }

    /// <summary>Moves the finger in circles, as long as a child likes to at once.</summary>
    public void Stir(Node bowl, float seconds = 3, float radius = 90)
    {
        const float turnsPerSecond = 1.2f;
        var middle = HeadlessHost.PlaceOf(bowl);
        radius *= Screen.Height / 1080f;
        Begin("stirring");
        host.Press(middle + new Vector2(radius, 0));
        for (var time = 0f; time < seconds; time += Time.RealDelta)
        {
            var (sin, cos) = MathF.SinCos(time * turnsPerSecond * MathF.Tau);
            host.Move(middle + new Vector2(cos, sin) * radius);
        }
        host.Release(Pointer.Position);
    }
}
