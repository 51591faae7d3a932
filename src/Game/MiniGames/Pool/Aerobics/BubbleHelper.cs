namespace Game.MiniGames.Pool.Aerobics;

/// <summary>Shows a hand that taps on a bubble: at once until the child has tapped one, and later after a pause.</summary>
sealed class BubbleHelper(GestureSystem gestures) : Component
{
    Gesture? shown;

    DefaultHintService Hints => DefaultHintService.Of(Node);

    protected override void OnEnable()
    {
        gestures.OnInteraction += Learn;
        Hints.Patience = 0;
    }

    protected override void OnDisable() => gestures.OnInteraction -= Learn;

    void Learn(GestureInteractInfo info)
    {
        if (info.InteractionAction == InteractionAction.Click) Hints.Patience = CommonIndents.HintAppearDelay;
    }

    protected override void OnUpdate()
    {
        if (shown is { IsReady: true }) return;
        var next = gestures.Gestures.FirstOrDefault(one => one is { IsReady: true, InteractionType: not InteractionType.Wrong });
        if (next != null) Hints.StartTapHint(next.Node);
        else if (shown != null) Hints.CancelHint();
        shown = next;
    }
}
