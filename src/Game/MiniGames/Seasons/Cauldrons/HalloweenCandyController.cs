namespace Game.MiniGames.Seasons.Cauldrons;

/// <summary>
/// Offers the candies for which the cauldron wishes, until it has had enough. After some of them, the child may also end the game.
/// </summary>
sealed class HalloweenCandyController : StartGameManager
{
    /// <summary>
    /// The greatest distance from the cauldron's mouth at which a candy may be let go, in units. On the cauldron, it may be any.
    /// </summary>
    public const float Offset = 3;

    const int EnoughAfter = 5;
    const float Aside = -1.4f;

    public required EventKitchen Kitchen { get; init; }
    public required Cauldron Cauldron { get; init; }
    public required Node Table { get; init; }

    CompleteStepButton nextItemButton = null!;

    protected override float Celebration => 2.4f;

    protected override void OnCreate()
    {
        nextItemButton = CompleteStepButton.AddTo(Kitchen.Canvas, "Enough");
        nextItemButton.OnClicked += Finish;
    }

    protected override void SelectedCard(int id)
    {
        base.SelectedCard(id);
        Run(async () =>
        {
            await Delay.Seconds(CardSelect.Seconds);
            Table.MoveXTo(Aside, 0.6f).With(Ease.InOutSine);
            var wishes = Node.Add(new GenerationRandomItem { Cauldron = Cauldron });
            await Cauldron.Init(id);
            for (var given = 0; !IsFinished && wishes.NextItem(); given++)
            {
                if (given == EnoughAfter) nextItemButton.Show(1);
                await Give(wishes);
            }
            Finish();
        });
    }

    /// <summary>Lets the child pick a candy of the wished kind, and bring it to the cauldron.</summary>
    async Task Give(GenerationRandomItem wishes)
    {
        var type = wishes.CurentType;
        ChoiceItem[] items = [.. Enumerable.Range(0, Candies.Variants)
            .Select(variant => new ChoiceItem(variant, Candies.PictureOf(type, variant)))];
        var panel = PullPanel.AddTo(Kitchen.Canvas, items, Cauldron.CandySize, name: "Candies");
        Kitchen.Panels.InstrumentPanel = panel.Mover;
        var hints = DefaultHintService.Of(Node);
        hints.StartPullHint(panel, wishes.Zone);
        var candy = await panel.Bring([wishes.Zone], reach: Offset);
        if (IsFinished)
        {
            candy.Node.Active = false; // hides a candy that was still in the other hand
            return;
        }
        hints.CancelHint();
        panel.Hide();
        await wishes.Create(candy);
        panel.Node.Destroy();
    }

    /// <summary>Ends the game, and moves the camera close to the cauldron with all its candies.</summary>
    public override void Finish()
    {
        if (IsFinished) return;
        base.Finish();
        nextItemButton.Hide();
        DefaultHintService.Of(Node).CancelHint();
        Node.Get<GenerationRandomItem>()?.Clear();
        Cauldron.Thank();
        Table.MoveXTo(0, 0.6f).With(Ease.InOutSine)
            .OnDone(() => Kitchen.ShowOff(Cauldron.Area, Cauldron.Node.WorldPosition + new Vector2(0, 4)));
    }
}
