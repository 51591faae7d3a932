/*
 * Runs the pumpkin game as one chain of awaited steps, started by the picked card. Panels for
 * colour, face and candle open in turn, and each hands its picks to Pumpkin. The order matters:
 * CutOpen needs a chosen face, and Light needs both a candle and the bat that CutOpen creates.
 */
namespace Game.MiniGames.Seasons.Pumpkins;

/// <summary>Leads through the game, from the plain pumpkin to the lantern.</summary>
sealed class HalloweenPumpkinController : StartGameManager
{
    /// <summary>The place of the pumpkin beside an open panel.</summary>
    const float Aside = -2;

    static readonly StageArt art = PumpkinScene.Art;

    public required EventKitchen Kitchen { get; init; }
    public required Pumpkin Pumpkin { get; init; }
    public required Node Table { get; init; }

    protected override float Celebration => 5;

    protected override void SelectedCard(int id)
    {
        base.SelectedCard(id);
        Run(async () =>
        {
            // Not awaited, so the slide runs during the equally long delay below, before the
            // pumpkin drops.
            Table.MoveXTo(Aside, CardSelect.Seconds).With(Ease.InOutSine);
            await Delay.Seconds(CardSelect.Seconds);
            await Pumpkin.Init(id);
            await Choose("Colours", Pumpkin.Colors.Count, color =>
                new(color, art[$"button-{id}"]) { Tint = Pumpkin.Colors[color], Cover = art[$"button-{id}-stem"] }, Pumpkin.SetColor);
            await Choose(Items.Face);
            await Pumpkin.CutOpen();
            await Choose(Items.Candle);
            Finish();
        });
    }

    Task Choose(Items item)
    {
        var (name, count) = item == Items.Face ? ("face", Pumpkin.Faces) : ("candle", Pumpkin.Candles);
        return Choose(item + "s", count, id => new(id, art[$"{name}-{id}-button"]), id => Pumpkin.SetItem(item, id));
    }

    async Task Choose(string name, int count, Func<int, ChoiceItem> item, Action<int> put)
    {
        var panel = SelectableItemsPanel.AddTo(Kitchen.Canvas, [.. Enumerable.Range(0, count).Select(item)], name);
        var hints = DefaultHintService.Of(Node);
        hints.StartSelectionPanelHint(panel);
        // Set anew for each panel, so a candle dragged below the pumpkin's opening presses the
        // current panel's button.
        Pumpkin.CandlePulledIn = panel.Apply!.Press;
        await panel.Choose(put);
        hints.CancelHint();
    }

    /// <summary>Ends the game: it grows dark, the lantern is lit, and the camera moves close.</summary>
    public override void Finish()
    {
        base.Finish();
        Run(async () =>
        {
            // Runs alongside Light, whose dark picture slides from the face to x = 0 in the same
            // second.
            Table.MoveXTo(0, 1).With(Ease.InOutSine);
            await Pumpkin.Light();
            Kitchen.ShowOff(Pumpkin.Area, Pumpkin.Lid);
        });
    }
}
