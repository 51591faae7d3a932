using Common.Kit.Lessons;
using Game.Reception.Halls;
using Game.Reception.Hub;

namespace Game.Reception.Salon;

/// <summary>
/// Waits before a closed cabinet with a master inside. It is bought by a tap; then it jumps, throws off its wrapper, cracks and opens.
/// Its node stands on the floor.
/// </summary>
public sealed class MasterBallController : Component, IDragHitPriority, ITapIndexPrioryty.IPointerClickHandler
{
    /// <summary>The steps of the opening, in seconds from its start.</summary>
    const float Unwrap = 1.1f, Crack = 1.6f, Open = 2.5f, End = 3f;

    /// <summary>The width of a touch area that leaves nothing beside the ball to touch.</summary>
    const float WholeView = 66;

    static readonly Vector2 onStand = new(0, 0.56f), middle = new(0, 1.5f);

    Node ball = null!, price = null!, later = null!;
    Sprite shell = null!;
    Sprite? wrapper;
    Particles? shine;
    Tween? waiting;

    public int HitIndexDrag => HitChecker.Blocker;
    public int HitIndexTap => 70;

    public required SalonRoom Room { get; init; }

    /// <summary>The master, who comes out of the ball.</summary>
    public Node? Master { get; set; }

    /// <summary>Raised when the player taps the ball.</summary>
    public event Action? OnTap;

    /// <summary>Raised when a ball was bought.</summary>
    public static event Action<MasterBallController>? tapOn;

    /// <summary>Raised when a ball stands open, and its cabinet with it.</summary>
    public static event Action<MasterBallController>? open;

    public bool IsMasterPresent => Master != null;
    public bool IsLeftSideCabinet => Room.Side < 0;
    public CabinetType GetCabinetType() => Room.Cabinet;

    public BoxCollider ColliderBlocker { get; private set; } = null!;

    protected override void OnPlaced()
    {
        if (ball != null) return;
        var order = FloorDepth.At(Node.WorldPosition.Y);
        Show(Node, "floor1/master-ball-stand", default, order);
        ball = Node.Add("Ball", onStand);
        shell = Show(ball, $"floor1/master-ball-{Room.Art}-closed", default, order + 3);
        ColliderBlocker = Node.Add(new BoxCollider(3.4f, 3.8f) { Offset = onStand + middle, IsTrigger = true });
        price = AddPrice(order + 8);
        later = AddLater(order + 5);
    }

    /// <summary>Adds the signs of a ball whose turn hasn't come: a padlock, and an arrow to the ball that comes first.</summary>
    Node AddLater(int order)
    {
        var signs = ball.Add("Later");
        signs.Add("Padlock", new(0, 0.95f)).Add(new Sprite("signs/padlock", order));
        var arrow = signs.Add("First there", new(-Room.Side * 2.3f, 1.2f));
        arrow.Scale = new(-Room.Side, 1);
        arrow.Add(new Sprite("signs/first-there", order));
        arrow.MoveLocalTo(arrow.Position - new Vector2(Room.Side * 0.25f, 0), 0.5f).BackAndForth();
        return signs;
    }

    Node AddPrice(int order)
    {
        var panel = Node.AddWorldCanvas("Price", new(0, 0.2f), new(200, 100), order).Node;
        var tag = panel.AddImage("ui/buttons/price-tag", size: new(190, 84)).Node;
        tag.AddImage("ui/counters/diamond", new(-46, 2), new(62));
        foreach (var picture in panel.AllBelow<Image>()) picture.TakesTouches = false;
        var billing = Node.Add(new ResourceBilling());
        tag.Add(new PriceTag(billing));
        Node.Add<MasterBallPriceSetter>();
        tag.Add(new PriceTextSetter { Billing = billing, Text = tag.AddLabel("", new(26, 2), 46, name: "Count") });
        Node.Add(new BuyItemAnalytics(AnalyticPurchaseType.ball));
        Node.Add(new BuyingMasterBall { Ball = this, Billing = billing, PricePanel = panel });
        panel.Active = false;
        return panel;
    }

    static Sprite Show(Node parent, string picture, Vector2 place, int order) =>
        parent.Add(Path.GetFileName(picture), place).Add(new Sprite(picture, order) { Pivot = ArtPoints.Anchor(picture) });

    /// <summary>Wraps the ball like a present, because it can be bought next. It hops now and then.</summary>
    public void Offer()
    {
        if (wrapper != null) return;
        price.Active = true;
        later.Active = false;
        Show(ball, "floor1/master-ball-shine", middle, shell.SortingOrder - 2).Tint = Color.White.WithAlpha(0.8f);
        shine = ball.Add("Sparkles", middle).Add(new Particles(Effects.Sparkles, shell.SortingOrder + 3));
        wrapper = Show(ball, "floor1/master-ball-wrapper", middle, shell.SortingOrder + 1);
        waiting = new Sequence().Pause(Chance.Range(2f, 3f)).Append(ball.JumpTo(onStand, 0.35f, 2, 0.8f)).Loop().BoundTo(Node);
    }

    protected override void OnEnable() => HitChecker.endTap += Touch;

    protected override void OnDisable() => HitChecker.endTap -= Touch;

    /// <summary>Only a tap may cost something: who swipes over the ball wants to see more of the floor.</summary>
    void Touch()
    {
        if (ScriptsController.Instance?.hitChecker is { IsTap: true } touch && touch.targetMasterBall == this) OnTap?.Invoke();
    }

    /// <summary>Called when the player has bought the ball.</summary>
    public void TapOnBall()
    {
        Block();
        tapOn?.Invoke(this);
    }

    /// <summary>Widens the ball's touch area over the whole view, so that nothing else can be touched.</summary>
    public void Block() => ColliderBlocker.Size = new(WholeView, ColliderBlocker.Size.Y);

    public void OpenBall()
    {
        TutorialAction.NextState(TutorialSteps.TapToIndicatorFirstZone);
        VoicePlayer.Play(VoiceType.ON_OPEN_BALL);
        waiting?.Kill();
        shine?.Stop();
        if (ScriptsController.Instance is { } scripts)
        {
            scripts.cameraMoving.Stop();
            scripts.cameraFollow.Stop();
            scripts.cameraFollow.StartMove(Node.WorldPosition.X, Node.WorldPosition.Y, useTween: true, useClamp: true);
        }
        Run(Opening());
    }

    IEnumerator Opening()
    {
        AudioController.PlaySound("sfx_jumping_ball");
        ball.Position = onStand;
        ball.JumpTo(onStand, 0.9f, 3, Unwrap);
        yield return Wait.Seconds(Unwrap);
        ScriptsController.Instance?.cameraMoving.Stop(); // the view's arrival has allowed dragging again
        ThrowOffWrapper();
        yield return Wait.Seconds(Crack - Unwrap);
        shell.Picture = Picture.Load($"floor1/master-ball-{Room.Art}-cracking");
        ball.ShakeRotation(6, Open - Crack, 14);
        yield return Wait.Seconds(Open - Crack);
        Burst();
        yield return Wait.Seconds(End - Open - (IsMasterPresent ? 0.2f : 0));
        if (Master != null)
        {
            GrowMaster(Master);
            yield return Wait.Seconds(1);
        }
        ScriptsController.Instance?.cameraMoving.Play();
        open?.Invoke(this);
        Leave();
    }

    void ThrowOffWrapper()
    {
        AudioController.PlaySound("sfx_remove_wrapper");
        if (wrapper == null) return;
        wrapper.Node.ScaleTo(1.35f, 0.45f);
        wrapper.Node.MoveBy(new(0, 0.8f), 0.45f);
        wrapper.FadeTo(0, 0.45f);
    }

    void Burst()
    {
        AudioController.PlaySound("sfx_open_the_ball");
        AudioController.PlaySound("sfx_confetti_explosion");
        shell.Picture = Picture.Load($"floor1/master-ball-{Room.Art}-bottom");
        var top = Show(ball, $"floor1/master-ball-{Room.Art}-top", middle, shell.SortingOrder + 4);
        top.Node.MoveBy(new(1.6f, 3.4f), 0.9f).With(Ease.OutCubic);
        top.Node.TurnBy(-70, 0.9f);
        top.FadeTo(0, 0.4f).After(0.5f);
        Particles.Show(Effects.Confetti, ball.PointToWorld(middle), order: FloorDepth.Cloud);
        Particles.Show(Effects.Stars, ball.PointToWorld(middle), order: FloorDepth.Cloud);
    }

    /// <summary>The master grows out of the ball's lower half and hops onto the floor.</summary>
    void GrowMaster(Node master)
    {
        var floor = new Vector2(Node.WorldPosition.X, Node.WorldPosition.Y - 0.4f);
        master.Active = true;
        master.WorldPosition = ball.PointToWorld(new(0, 1.3f));
        master.Scale = new(0.1f);
        master.ScaleTo(1, 1).With(Ease.OutBounce);
        master.JumpTo(master.Parent!.FromWorld(floor), 0.8f, 1, 0.7f).After(0.3f);
    }

    void Leave()
    {
        Particles.Show(Effects.Puff, Node.WorldPosition + onStand, order: FloorDepth.Cloud);
        Node.ScaleTo(0, 0.35f).With(Ease.InBack).OnDone(Node.Destroy);
    }
}
