namespace Game.MiniGames.Pool.Aerobics;

/// <summary>A bar at the upper edge, which shows the movements so far or the time that is left.</summary>
class Filler : Component
{
    const float Duration = 0.5f;

    Tween? filling;

    Image Fill { get; set; } = null!;
    public Node Icon { get; private set; } = null!;

    protected static T AddTo<T>(Node canvas, T bar, Vector2 position, Vector2 size, Color color, string icon) where T : Filler
    {
        var track = canvas.AddImage("ui/counters/pill", position, size, At.Top, typeof(T).Name);
        track.TakesTouches = false;
        var fill = track.Node.AddImage("ui/counters/pill", new(0, 2), size - new Vector2(22, 22), name: "Fill");
        (fill.TakesTouches, fill.Mode, fill.FillFrom, fill.Tint, fill.Fill) = (false, ImageMode.Filled, FillFrom.Left, color, 0);
        var picture = track.Node.AddImage(icon, new(4, 4), new(size.Y * 1.35f), At.Left, "Icon");
        (picture.TakesTouches, picture.KeepsShape) = (false, true);
        (bar.Fill, bar.Icon) = (fill, picture.Node);
        return track.Node.Add(bar);
    }

    protected void FillTo(float share)
    {
        filling?.Kill();
        filling = Tween.Value(Fill.Fill, share, Duration, value => Fill.Fill = value).With(Ease.OutQuint).BoundTo(Node);
    }

    protected void ForceSet(float share) => Fill.Fill = share;
}
