/*
 * Plays the reveal of a purchase. LetBallOut comes first and remembers the machine; ShowItems then
 * fades the view in, and Reveal bursts the ball and sends the cards to their slots. When they have
 * arrived, OnAnimationItemsCompleted is raised and a tap may end the show. Hide fades the view out
 * and destroys the cards.
 */
namespace Game.MiniGames.Rewards.Sidekick;

/// <summary>The panel with the cards just won. The ball bursts, and they fly out of it one by one. A tap, or a pause, leads back.</summary>
sealed class ItemsPanel : Component
{
    const float ShowHideDuration = 0.5f, DurationForHide = 2, Apart = 0.25f, Flight = 0.5f, CardScale = 3.5f, SlotStep = 430;

    AlphaGroup view = null!;
    Node content = null!, rays = null!;
    MysteryBall ball = null!;
    Banner machine = null!;
    ItemView[] itemViews = [];
    Sequence? sequence;
    bool isReadyForSkip;

    /// <summary>All cards have reached their places.</summary>
    public event Action? OnAnimationItemsCompleted;

    public static ItemsPanel AddTo(Node root, int order)
    {
        var canvas = root.AddCanvas("Reveal", order).Node;
        var view = canvas.AddFilling("View").Node;
        view.AddCurtain(Color.Hex("#4B1E78").WithAlpha(0.78f));
        var rays = view.AddImage("floor1/master-ball-shine", size: new(1500), name: "Rays");
        rays.TakesTouches = false;
        var panel = root.Add(new ItemsPanel
        {
            view = view.Add(new AlphaGroup { Alpha = 0 }), rays = rays.Node, content = view.AddFrame("Content").Node,
            ball = MysteryBall.AddTo(root.AddCanvas("Ball", order + 1).Node),
        });
        view.Active = false;
        return panel;
    }

    public void LetBallOut(Banner from) => ball.RollOut(machine = from);

    /// <summary>
    /// Takes over the cards: they move from their machine to this panel, and Hide destroys them.
    /// The caller must not use them afterwards.
    /// </summary>
    public void ShowItems(ItemView[] cards)
    {
        isReadyForSkip = false;
        itemViews = cards;
        view.Node.Active = true;
        rays.TurnBy(360, 40).With(Ease.Linear).Loop();
        view.FadeTo(1, ShowHideDuration).OnDone(Reveal);
    }

    void Reveal()
    {
        ball.Burst();
        sequence = new Sequence().BoundTo(Node);
        for (var i = 0; i < itemViews.Length; i++)
        {
            var (card, start) = (itemViews[i], Apart * i);
            // Centres the row. Three cards go to -430, 0 and 430, and start at 0, 0.25 and 0.5
            // seconds.
            var slot = new Vector2((i - (itemViews.Length - 1) / 2f) * SlotStep, 0);
            card.Node.SetParent(content);
            card.Node.Position = default;
            card.Node.Scale = default;
            card.SetFace();
            sequence.Call(start, () =>
            {
                card.SetHidden(false);
                AudioController.PlaySound("sparkle");
            });
            sequence.Insert(start, card.Node.MoveLocalTo(slot, Flight));
            sequence.Insert(start, card.Node.ScaleTo(CardScale, Flight).With(Ease.OutBack));
        }
        // The last card lands now: for three cards, 0.25 * 2 + 0.5 = 1 second after the burst. The
        // event lets the machine make its next cards behind the panel.
        sequence.Call(Apart * (itemViews.Length - 1) + Flight, () =>
        {
            isReadyForSkip = true;
            OnAnimationItemsCompleted?.Invoke();
        });
        sequence.Pause(DurationForHide).Call(Hide);
    }

    protected override void OnUpdate()
    {
        if (isReadyForSkip && Pointer.WentDown) Hide();
    }

    /// <summary>
    /// Reached by a tap or at the end of the pause. Clearing the flag and killing the sequence
    /// keeps the other way from starting a second fade.
    /// </summary>
    void Hide()
    {
        isReadyForSkip = false;
        sequence?.Kill();
        view.FadeTo(0, ShowHideDuration).OnDone(() =>
        {
            foreach (var card in itemViews) card.Node.Destroy();
            // The rays turn in an endless loop, which has to be stopped by hand.
            rays.KillTweens();
            view.Node.Active = false;
            if (BannersStash.GetFromStashNumber(machine.Rarity) == 0) Pointer.SeesAnew(); // the next ball costs diamonds
        });
    }
}
