using Game.Reception.Halls;

namespace Game.Reception.Visits;

/// <summary>The gift for a visitor whose wish came true. It lands on the desk and jumps into the visitor's hand.</summary>
public sealed class Box : Component
{
    const float Size = 0.3f, Falls = 1.4f, LandSeconds = 0.5f, JumpPower = 2, ShrinkSeconds = 0.5f, Afterglow = 5;

    Tween? animation;
    Vector2 place;

    /// <summary>Adds the gift to the desk. It stays hidden until <see cref="PlayAnimation"/>.</summary>
    public static Box AddTo(Node desk, Vector2 place, int order)
    {
        var node = desk.Add("Gift for the visitor", place);
        node.Scale = new(Size);
        node.Add(new ReceptionBoxSkinSetter { SortingOrder = order });
        node.Active = false;
        return node.Add(new Box { place = place });
    }

    public void PlayAnimation()
    {
        animation?.Kill();
        (Node.Active, Node.Scale, Node.Position) = (true, new(Size), place + new Vector2(0, Falls));
        AudioController.PlaySound("sfx_box_appearance");
        animation = Node.MoveLocalTo(place, LandSeconds).With(Ease.OutBounce);
    }

    public void JumpTo(Vector2 target, float jumpDuration)
    {
        animation?.Kill();
        if (!Node.IsLive) return;
        AudioController.PlaySound("sfx_jumping_ball");
        animation = new Sequence()
            .Append(Node.JumpTo(Node.Parent!.FromWorld(target), JumpPower, 1, jumpDuration))
            .Join(Node.ScaleTo(0.01f, ShrinkSeconds).With(Ease.InCirc))
            .Call(() =>
            {
                AudioController.PlaySound("sparkle");
                Particles.Show(Effects.Stars, target, order: FloorDepth.Cloud);
            })
            .Pause(Afterglow).Call(() => Node.Active = false).BoundTo(Node);
    }
}
