namespace Walks;

/// <summary>How a child follows the game's own help.</summary>
public sealed partial class Child
{
    /// <summary>The seconds for which a gesture that never lets go, such as a circle, is copied.</summary>
    const float LongestGesture = 3;

    /// <summary>The seconds for which the hand may be up between two taps of one gesture.</summary>
    const float BetweenTaps = 0.2f;

    /// <summary>
    /// Chooses from every panel that opens and copies the helping hand, until the game is finished. A walk-through handles everything else
    /// in between: <c>child.PlayAlong(() =&gt; oven.IsOpen)</c>.
    /// </summary>
    public void PlayAlong(Func<bool>? until = null)
    {
        until ??= () => WayOut != null;
        for (var idle = new Waiting(host, Patience); !until();)
        {
            if (!FollowHint()) host.Step();
            else idle = new(host, Patience);
            if (idle.IsOver) throw new StuckException($"nothing told what to do for {Patience} s");
        }
    }

    /// <summary>
    /// Whether this is a very young child, which never chooses by itself, but copies the hand and stirs where a swirl turns.
    /// </summary>
    public bool FollowsOnlyHand { get; set; }

    /// <summary>Follows the present hint. Returns false if the game shows none.</summary>
    public bool FollowHint()
    {
        if (!FollowsOnlyHand && Find<CategoryBar>(bar => bar.Current >= 0) is { } bar) Choose(bar);
        else if (!FollowsOnlyHand && Find<SelectableItemsPanel>(IsOpen) is { } panel) Choose(panel);
        else if (Hand is { IsPressed: true }) FollowHand();
        else if (Find<MixHintAnimator>() is { } swirl) Stir(swirl.Node);
        else if (!FollowsOnlyHand && Find<ButtonHintHighlighter>(hint => hint.IsAlreadyPlaying) is { } button) Tap(button.Node);
        else return false;
        return true;
    }

    static T? Find<T>(Func<T, bool>? where = null) where T : Component =>
        Root.AllBelow<T>(inactiveToo: false).FirstOrDefault(where ?? (_ => true));

    static bool IsOpen(SelectableItemsPanel panel) => panel is { Mover.IsShown: true, Selected: not null, Apply: not null };

    static Finger? Hand => Find<Finger>();

    /// <summary>Watches the hand until it lets go, and copies the gesture. While that fills something, the child doesn't let go.</summary>
    void FollowHand()
    {
        var seen = new List<(Vector2 Tip, bool IsPressed)>();
        for (float up = 0, time = 0; Hand is { } hand && up < BetweenTaps && time < LongestGesture; time += Time.RealDelta)
        {
            seen.Add((hand.Tip, hand.IsPressed));
            up = hand.IsPressed ? 0 : up + Time.RealDelta;
            host.Step();
        }
        Begin(FormattableString.Invariant($"following the hand from {seen[0].Tip.X:0}, {seen[0].Tip.Y:0}"));
        var end = seen.FindLastIndex(moment => moment.IsPressed);
        if (Habit == Habit.OtherWay && IsBent([.. seen.Take(end + 1).Select(moment => moment.Tip)])) seen.Reverse(1, end);
        for (var i = 0; i <= end; i++)
        {
            var (tip, isPressed) = seen[i];
            if (isPressed == Pointer.IsDown) host.Move(tip);
            else if (isPressed) host.Press(tip);
            else host.Release(tip);
        }
        GoOnWhileItFills();
        host.Release(Pointer.Position);
    }

    /// <summary>Whether a way leads round or to and fro, so that it can be followed from its other end. A straight one carries something.</summary>
    static bool IsBent(Vector2[] way) =>
        way.Zip(way.Skip(1), Vector2.Distance).Sum() > 1.3f * Vector2.Distance(way[0], way[^1]) + Screen.Height / 10f;

    static float Filled => Root.AllBelow<FillProcess>(inactiveToo: false).Sum(process => process.Percent);

    /// <summary>Goes on with the last gesture while it fills something: it holds still, or rubs everywhere.</summary>
    void GoOnWhileItFills()
    {
        var rubbed = Find<RubProcessModel>(rub => rub.Percent.Value is > 0 and < 1);
        if (rubbed != null && RubsCarefully(rubbed.Tool?.Node)) return;
        var way = rubbed == null ? [] : Row([.. Lines(AreaOf(rubbed.Surface), 16, 4)]);
        var (filled, idle) = (Filled, 0f);
        for (var i = 0; idle < 0.4f || i < way.Count; i++)
        {
            host.Move(i < way.Count ? View.ToScreen(way[i] - (rubbed!.Tool?.Grip ?? default)) : Pointer.Position);
            idle = Filled > filled ? 0 : idle + Time.RealDelta;
            filled = Filled;
        }
    }

    static Box AreaOf(PaintingTexture surface) =>
        Box.Around(surface.Node.WorldPosition, Vector2.Abs(surface.Node.WorldScale) * surface.Surface.Picture.Size / 100);

    /// <summary>Moves the finger in circles, for as long as a child usually does.</summary>
    public void Stir(Node bowl, float seconds = 3, float radius = 90)
    {
        const float turnsPerSecond = 1.2f;
        var middle = HeadlessHost.PlaceOf(bowl);
        radius *= Screen.Height / 1080f;
        Begin("stirring");
        host.Press(middle);
        for (var time = 0f; time < seconds; time += Time.RealDelta)
        {
            var (sin, cos) = MathF.SinCos((Habit == Habit.OtherWay ? -time : time) * turnsPerSecond * MathF.Tau);
            host.Move(middle + new Vector2(cos, sin) * radius);
        }
        host.Release(Pointer.Position);
    }
}
