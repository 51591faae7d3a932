using static Game.MiniGames.Salon.Nails.Hand.HandAndNailController;

namespace Game.MiniGames.Salon.Nails.Paint;

/// <summary>
/// Stencils, stickers and stones on the open nail: one stencil and six of the others. The finger moves them. The round knob beside the last
/// one, two fingers or the wheel change its size and turn it. A thing that is dropped far from the nail is removed.
/// </summary>
sealed class FrameStickerElementsController : Component
{
    const int MostStickers = 6;
    const float OnNail = 2.6f, ThrownAway = 5, MaxScale = 1, Reach = 0.25f;

    /// <summary>The length of a thing's longer side at scale 1, in units.</summary>
    const float StickerWidth = 5.4f, StencilWidth = 5.6f;

    static readonly Color firstColour = new(0.93f, 0.64f, 0.78f);

    readonly List<Frame> allFrames = [];
    Node knob = null!;
    BigNail? nail;
    NailStyle? style;
    Vector2 initialPos;
    Frame? held;
    bool holdsKnob;
    int order;

    /// <summary>The thing that the knob, two fingers and the wheel act on.</summary>
    public Frame? TargetItem { get; private set; }

    public Color TargetColor { get; private set; } = firstColour;

    public int CountStickers => allFrames.Count(frame => frame.Style != NailStyle.TRAFARET);

    /// <summary>Whether one more sticker or stone finds room.</summary>
    public bool HasRoom => CountStickers < MostStickers;

    public bool HasStencil => allFrames.Exists(frame => frame.Style == NailStyle.TRAFARET);

    /// <summary>A thing was dropped, made larger or smaller, or turned.</summary>
    public event Action? dropItem, zoomOut, twist;

    /// <summary>A thing was thrown away.</summary>
    public event Action? closed;

    public Vector2 KnobPlace => knob.WorldPosition;

    protected override void OnCreate()
    {
        knob = Art.Put(Node, "knob", order: 96).Node;
        knob.Scale = new(0.62f);
        knob.Active = false;
    }

    public void Open(BigNail next) => (nail, order, style) = (next, 54, null);

    /// <summary>Only the things of the chosen kind can be moved.</summary>
    public void SetStyle(NailStyle? chosen)
    {
        (style, held, holdsKnob) = (chosen, null, false);
        foreach (var frame in allFrames) frame.SetOn(frame.Style == chosen);
        TargetItem = allFrames.LastOrDefault(frame => frame.Style == chosen);
        knob.Active = false;
    }

    /// <summary>Puts a stencil on the nail, or changes the pattern of the one there.</summary>
    public void SetStencil(Picture picture)
    {
        if (allFrames.Find(frame => frame.Style == NailStyle.TRAFARET) is { } stencil) stencil.SetSticker(picture, StencilWidth);
        else Spawn(NailStyle.TRAFARET, picture, StencilWidth, MaxScale).SetColour(TargetColor);
    }

    public void OnSetStickersColor(Color colour)
    {
        TargetColor = colour;
        foreach (var frame in allFrames.Where(frame => frame.Style == NailStyle.TRAFARET)) frame.SetColour(colour);
    }

    /// <param name="place">
    /// The place where the sticker was dropped, in the world. Beside the nail, and after a tap, it gets a free place.
    /// </param>
    /// <returns>False if there is no room for more.</returns>
    public bool SpawnSticker(Picture picture, NailStyle kind, Vector2? place = null)
    {
        if (!HasRoom) return false;
        var sticker = Spawn(kind, picture, StickerWidth, MinScaleOf(NailStyle.STICKER) * 1.2f);
        if (place is { } dropped && Vector2.Distance(dropped, nail!.Node.WorldPosition) < OnNail) sticker.Node.WorldPosition = dropped;
        return true;
    }

    Frame Spawn(NailStyle kind, Picture picture, float width, float scale)
    {
        order += 2;
        var frame = Frame.AddTo(nail!, kind, picture, width, order);
        allFrames.Add(frame);
        TargetItem = frame;
        frame.Node.Scale = new(scale);
        if (kind != NailStyle.TRAFARET) frame.Node.Position = FreePlace();
        frame.Node.PunchScale(0.3f * scale, 0.4f, 4);
        Particles.Show(Effects.Stars, frame.Node.WorldPosition);
        (nail!.IsColored, nail.IsClear, nail.HasChanged) = (true, false, true);
        return frame;
    }

    /// <summary>Returns a free place: the middle, or one beside the things that lie there.</summary>
    Vector2 FreePlace()
    {
        Vector2[] places = [new(0, 0.3f), new(-0.9f, 1.2f), new(0.9f, 1.2f), new(-0.9f, -0.8f), new(0.9f, -0.8f), new(0, -1.6f)];
        return Array.Find(places, place =>
            !allFrames.Exists(other => other.Style != NailStyle.TRAFARET && other != TargetItem
            && Vector2.Distance(other.Node.Position, place) < 0.6f));
    }

    static float MinScaleOf(NailStyle kind) => kind switch { NailStyle.STICKER => 0.25f, NailStyle.STONES => 0.2f, _ => 0.7f };

    protected override void OnUpdate()
    {
        if (nail == null || style == null || Camera.Main is not { } camera) return;
        var finger = camera.ToWorld(Pointer.Position);
        if (Pointer.WentDown && !Pointer.IsOnInterface) Take(finger);
        if (TargetItem is { } item)
        {
            if (Pointer.Pinch != 1) Zoom(item, Pointer.Pinch);
            if (Pointer.Twist != 0) Turn(item, Pointer.Twist);
            if (Pointer.HasSecond) (held, holdsKnob) = (null, false);
            if (Pointer.IsDown && held != null) held.Node.WorldPosition = finger - initialPos;
            if (Pointer.IsDown && holdsKnob) PullKnob(item, finger);
        }
        if (Pointer.WentUp || !Pointer.IsDown) LetGo();
        PlaceKnob();
    }

    void Take(Vector2 finger)
    {
        var toKnob = Vector2.Distance(finger, knob.WorldPosition);
        holdsKnob = knob.Active && toKnob < 0.7f && toKnob < Vector2.Distance(finger, TargetItem!.Node.WorldPosition);
        if (holdsKnob) initialPos = finger - TargetItem!.Node.WorldPosition;
        else if (allFrames.FindLast(frame => frame.Style == style && frame.IsUnder(finger, Reach)) is { } frame)
        {
            (held, TargetItem) = (frame, frame);
            initialPos = finger - frame.Node.WorldPosition;
        }
        if (!holdsKnob && held == null) return;
        Pointer.IsHolding = Pointer.IsPinchable = true;
        AudioController.PlaySound("pick-up");
    }

    /// <summary>Changes the thing's size when the knob is pulled away from it, and turns it when the knob is pulled around it.</summary>
    void PullKnob(Frame item, Vector2 finger)
    {
        var now = finger - item.Node.WorldPosition;
        if (now.Length() < 0.2f) return;
        Zoom(item, now.Length() / initialPos.Length());
        Turn(item, (MathF.Atan2(now.Y, now.X) - MathF.Atan2(initialPos.Y, initialPos.X)) * (180 / MathF.PI));
        initialPos = now;
    }

    void Zoom(Frame item, float factor)
    {
        item.Node.Scale = new(Math.Clamp(item.Node.Scale.X * factor, MinScaleOf(item.Style), MaxScale));
        if (factor != 1) zoomOut?.Invoke();
    }

    void Turn(Frame item, float degrees)
    {
        item.Node.Rotation += degrees;
        if (degrees != 0) twist?.Invoke();
    }

    void LetGo()
    {
        if (holdsKnob || held != null) AudioController.PlaySound("drop");
        if (held is { } dropped)
        {
            held = null;
            dropItem?.Invoke();
            if (Vector2.Distance(dropped.Node.WorldPosition, nail!.Node.WorldPosition) > ThrownAway) Close(dropped);
        }
        holdsKnob = false;
    }

    void Close(Frame frame)
    {
        allFrames.Remove(frame);
        nail!.IsClear = allFrames.Count == 0 && nail.Paint.Surface.ShareVisible == 0;
        Particles.Show(Effects.Puff, frame.Node.WorldPosition);
        AudioController.PlaySound("vanish");
        frame.Node.Destroy();
        TargetItem = allFrames.LastOrDefault(other => other.Style == style);
        closed?.Invoke();
    }

    /// <summary>Moves the knob beside the thing's corner, but never out of the magnifier.</summary>
    void PlaceKnob()
    {
        knob.Active = style != null && TargetItem != null && held == null;
        if (!knob.Active || TargetItem is not { } item || holdsKnob) return;
        var way = item.Node.PointToWorld(item.Size * new Vector2(0.5f, -0.5f)) - item.Node.WorldPosition;
        var corner = item.Node.WorldPosition + way + Vector2.Normalize(way) * 0.25f - nail!.Node.WorldPosition;
        knob.WorldPosition = nail.Node.WorldPosition + (corner.Length() > 3.9f ? Vector2.Normalize(corner) * 3.9f : corner);
    }

    /// <summary>Presses all things onto the paint, in the order in which they lie there.</summary>
    public void Apply()
    {
        SetStyle(null);
        if (allFrames.Count > 0) (nail!.IsColored, nail.IsClear, nail.HasChanged) = (true, false, true);
        foreach (var frame in allFrames)
        {
            var node = frame.Node;
            nail!.Paint.Surface.Stamp(frame.Picture, nail.Paint.Node.FromWorld(node.WorldPosition), frame.Unit * node.Scale.X,
                node.Rotation, frame.Colour);
            node.Destroy();
        }
        allFrames.Clear();
        knob.Active = false;
        (TargetItem, nail) = (null, null);
    }
}
