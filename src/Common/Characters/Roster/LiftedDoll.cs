namespace Common.Characters.Roster;

/// <summary>
/// The doll between its card and the floor. It hangs at the finger in front of everything, as large as it will be on the floor.
/// </summary>
public sealed class LiftedDoll : Component
{
    const float Swiftness = 22, ReturnSeconds = 0.22f;

    Node home = null!;
    Vector2 homePlace, homeScale, finger;
    float facing = 1;
    bool isStandingIn;

    /// <summary>The flight home into the card.</summary>
    Tween? way;

    /// <summary>Whether the doll comes from the row and hangs at the finger.</summary>
    public bool IsFromRow => Doll != null && !isStandingIn && way == null && Pointer.IsDown;

    public DollsSkinController? Doll { get; private set; }

    /// <summary>The point of the screen where the doll's feet are.</summary>
    public Vector2 PlaceOnScreen => Interface.PlaceOnScreen(Doll!.Node);

    Vector2 FloorScale
    {
        get
        {
            var pixelsPerUnit = Screen.Height / (2 * Camera.Main!.Size);
            return new Vector2(facing, 1) * DollBuilding.FloorSize * pixelsPerUnit / (100 * Node.GetInParents<Canvas>()!.ScreenScale);
        }
    }

    public void Take(DollsSkinController doll, Vector2 screen)
    {
        if (Doll != null) PutBack();
        Doll = doll;
        var node = doll.Node;
        (home, homePlace, homeScale, facing) = (node.Parent!, node.Position, node.Scale, 1);
        node.SetParent(Node);
        Swing(PersonageDragDirection.STAY);
        Follow(screen);
    }

    /// <summary>Takes the place of a doll of the floor, in the clothes that it wears there.</summary>
    public void StandIn(DollsSkinController doll, DollsSkinController seen, Vector2 screen)
    {
        Take(doll, screen);
        isStandingIn = true;
        doll.Wear(seen.GetSkinVariant());
        facing = MathF.Sign(seen.Node.ToWorld.M11);
        doll.Node.Scale = FloorScale;
        doll.Node.WorldPosition = Interface.PlaceFor(doll.Node, Interface.PlaceOnScreen(seen.Node));
    }

    public void Follow(Vector2 screen)
    {
        finger = screen;
        var speed = Pointer.Moved.X / Screen.Height;
        Swing(speed > 0.006f ? PersonageDragDirection.LEFT : speed < -0.006f ? PersonageDragDirection.RIGHT : PersonageDragDirection.STAY);
    }

    /// <summary>Lets the doll fly home into its card.</summary>
    public void GiveBack()
    {
        var node = Doll!.Node;
        var from = node.WorldPosition;
        way = Tween.Value(0, 1, ReturnSeconds, share => node.WorldPosition = Vector2.Lerp(from, home.PointToWorld(homePlace), share))
            .BoundTo(node).OnDone(PutBack);
        node.ScaleTo(homeScale, ReturnSeconds);
    }

    /// <summary>Puts the doll back into its card at once, without a flight.</summary>
    public void PutBack()
    {
        way?.Kill();
        way = null;
        var node = Doll!.Node;
        if (isStandingIn) Doll.Init();
        (Doll, isStandingIn) = (null, false);
        node.KillTweens();
        node.SetParent(home, keepPlace: false);
        (node.Position, node.Scale) = (homePlace, homeScale);
        node.Require<PersonageAnimationController>().SetIdleAnimation(PersonagePosition.STAY, false, false);
    }

    protected override void OnUpdate()
    {
        if (Doll == null || way != null) return;
        var node = Doll.Node;
        var share = 1 - MathF.Exp(-Swiftness * Time.RealDelta);
        node.Scale = Vector2.Lerp(node.Scale, FloorScale, share);
        var hold = Doll.Doll.PointToWorld("hold") - node.WorldPosition;
        node.WorldPosition = Vector2.Lerp(node.WorldPosition, Interface.PlaceFor(node, finger) - hold, share);
    }

    void Swing(PersonageDragDirection direction) => Doll!.Node.Require<PersonageAnimationController>().SetDragAnimation(direction, 1);
}
