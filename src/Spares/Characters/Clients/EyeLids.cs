using SkiaSharp;

namespace Spares.Characters.Clients;

enum EyeState { Open, Half, Closed }

/// <summary>
/// Moves the lids of a doll one by one, with the make-up on them. While both eyes are open, the doll blinks as in its animation.
/// </summary>
sealed class EyeLids(Skeleton doll) : IDisposable
{
    const float Density = 3;

    /// <summary>The area around both eyes, in pixels of the doll's art from her chin.</summary>
    static readonly SKRect frame = new(-125, -160, 130, -45);

    /// <summary>The lower rim of a half-closed lid, from the middle of the eye.</summary>
    static readonly Vector2[] rim = [new(-34, 14), new(-28, 14), new(-16, -3), new(0, -9), new(16, -3), new(27, 13), new(34, 13),
        new(34, 46), new(-34, 46)];

    static readonly (string Slot, string Part)[] lids = [("shadow", "shadow"), ("liner", "liner"), ("lids", "eyes"),
        ("mascara", "mascara")];

    readonly Dictionary<(string, EyeState, EyeState, string), Picture> made = [];

    public EyeState Left { get; private set; }
    public EyeState Right { get; private set; }

    /// <summary>The middle of each eye and its width, the doll's right one first.</summary>
    static (Vector2 Middle, float Width)[] EyesIn(string view) =>
        view == "front" ? [(new(-53, -92), 1), (new(53, -92), -1)] : [(new(-10, -92), 1), (new(80, -92), -0.8f)];

    /// <param name="left">The doll's own left, which is on the right of the picture.</param>
    public void Show(EyeState left, EyeState right)
    {
        (Left, Right) = (left, right);
        foreach (var (slot, part) in lids)
            if (left == right && left != EyeState.Open && doll.Piece(Lid(part, left)) != null) doll.FitSlot(slot, Lid(part, left));
            else Show(slot, state => Lid(part, state));
        Show("eyes", state => state == EyeState.Closed ? "" : "eyes/white", isBehindLid: true);
        Show("iris", state => state == EyeState.Closed ? "" : $"iris/{doll.Worn("iris")}", isBehindLid: true);
    }

    /// <summary>Updates the lids after the doll has put on something else.</summary>
    public void Refresh() => Show(Left, Right);

    string Lid(string part, EyeState state) =>
        $"{part}/{doll.Worn(part)}" + state switch { EyeState.Closed => "_closed", EyeState.Half => "_happy", _ => "" };

    void Show(string slot, Func<EyeState, string> piece, bool isBehindLid = false)
    {
        if ((Left, Right) == (EyeState.Open, EyeState.Open)) doll.ClearSlot(slot);
        else if (doll.Piece(piece(Left)) == null && doll.Piece(piece(Right)) == null) doll.SetSlot(slot, null);
        else
        {
            var key = (piece(Left) + piece(Right), Left, Right, doll.View);
            if (!made.TryGetValue(key, out var picture)) made[key] = picture = Compose(piece, isBehindLid);
            doll.SetSlot(slot, picture);
        }
    }

    Picture Compose(Func<EyeState, string> piece, bool isBehindLid)
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)(frame.Width * Density), (int)(frame.Height * Density)));
        var canvas = surface.Canvas;
        canvas.Scale(Density);
        canvas.Translate(-frame.Left, -frame.Top);
        var eyes = EyesIn(doll.View);
        using var seen = BelowLids(doll.View);
        var between = (eyes[0].Middle.X + eyes[1].Middle.X) / 2;
        for (var i = 0; i < eyes.Length; i++)
        {
            var state = i == 0 ? Right : Left;
            if (doll.Piece(piece(state)) is not var (picture, pivot)) continue;
            canvas.Save();
            canvas.ClipRect(i == 0 ? frame with { Right = between } : frame with { Left = between });
            if (isBehindLid && state == EyeState.Half) canvas.ClipPath(seen, antialias: true);
            canvas.DrawImage(picture.Pixels(Density), SKRect.Create(-pivot.X, -pivot.Y, picture.Size.X, picture.Size.Y),
                new SKSamplingOptions(SKFilterMode.Linear));
            canvas.Restore();
        }
        var whole = Picture.From(surface.Snapshot(), "eyes", Density);
        whole.Pivot = new(-frame.Left, -frame.Top);
        return whole;
    }

    /// <summary>The visible part of both eyes while they are half closed, in pixels of the doll's art from her chin.</summary>
    public static SKPath BelowLids(string view)
    {
        using var outline = new SKPathBuilder();
        foreach (var (middle, width) in EyesIn(view))
            outline.AddPoly([.. rim.Select(point => new SKPoint(middle.X + point.X * width, middle.Y + point.Y))], close: true);
        return outline.Detach();
    }

    public void Dispose()
    {
        foreach (var picture in made.Values) picture.Dispose();
        made.Clear();
    }
}
