namespace Game.MiniGames.IceCream.FrozenJuice;

/// <summary>The place of the moulds: there is one at a time, and at the end a stand for what was in it.</summary>
sealed class FrozenJuiceForms : Component
{
    const float Size = 1.16f;

    static readonly StageArt art = FrozenJuiceRecipe.Art;
    static readonly Vector2 place = StageArt.At(840, 955), standHidden = StageArt.At(-300, 960), standPlace = StageArt.At(860, 960);

    FrozenJuiceForm? form;

    public FrozenJuiceForm Form => form ?? throw new InvalidOperationException("No mould has been chosen yet.");

    /// <summary>Takes the place of the mould before.</summary>
    public void CreateJuiceIceCream(int id)
    {
        Choices.Check(id, FrozenJuiceForm.Kinds, "Form");
        form?.Node.Destroy();
        var node = Node.Add("Form", place);
        node.Scale = new(Size);
        form = node.Add(new FrozenJuiceForm(id));
    }

    public Task MoveFormToChoseStickPosition() => Form.Node.MoveTo(place, 1).With(Ease.InSine).AsTask();

    /// <summary>It comes by itself.</summary>
    /// <returns>Where a stick goes into it, in the world.</returns>
    public Vector2 BringStand()
    {
        var stand = Node.Add("Stand", standHidden);
        art.Put(stand, "stand-back", order: Depth.Things + 1);
        art.Put(stand, "stand-front", order: Depth.Things + 3);
        stand.MoveTo(standPlace, 0.9f).With(Ease.OutSine);
        return standPlace + art.Point("stand-back", "slot");
    }
}
