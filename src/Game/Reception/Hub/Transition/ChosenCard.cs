namespace Game.Reception.Hub.Transition;

/// <summary>
/// Marks the card of the game to which the doll was brought: a ring fills around its Play button, and then the game begins, unless another
/// one is tapped.
/// </summary>
sealed class ChosenCard : Component
{
    const float Seconds = 1.7f, Size = 124, Ring = 178, Swell = 1.05f;

    Image filled = null!;

    public required Button Button { get; init; }

    public static ChosenCard AddTo(Button card)
    {
        var place = card.Node.Frame.FullSize * new Vector2(0.5f, -0.5f) + new Vector2(-46, 62);
        var corner = card.Node.AddFrame("Begins", place, new(Ring)).Node;
        var back = corner.AddImage("ui/buttons/selected-glow-round", size: new(Ring), name: "Ring");
        back.Tint = Color.White.WithAlpha(0.35f);
        var filled = corner.AddImage("ui/buttons/selected-glow-round", size: new(Ring), name: "Filled");
        (filled.Mode, filled.FillFrom, filled.Fill) = (ImageMode.Filled, FillFrom.Round, 0);
        corner.AddImage("ui/menu/play", size: new(Size, Size * 330 / 320));
        foreach (var image in corner.AllBelow<Image>()) image.TakesTouches = false;
        return card.Node.Add(new ChosenCard { Button = card, filled = filled });
    }

    protected override void OnStart()
    {
        Node.SiblingIndex = Node.Parent!.Children.Count - 1; // the card's light lies over its neighbours
        Node.ScaleTo(Swell, 0.4f).BackAndForth();
        Tween.Value(0f, 1f, Seconds, share => filled.Fill = share).With(Ease.Linear).BoundTo(Node).OnDone(() => Run(Begin()));
    }

    /// <summary>Begins the game, but not while a finger may just be choosing another one.</summary>
    IEnumerator Begin()
    {
        yield return Wait.While(() => Pointer.IsDown);
        yield return null;
        if (!SceneLoaderBase.IsLoadingLevel()) Button.Click();
    }
}
