namespace Game.MiniGames.IceCream.FrozenJuice;

/// <summary>The place on the table for the mould. There is one mould at a time, and at the end a stand for the popsicle.</summary>
sealed class FrozenJuiceForms : Component
{
    const float Size = 1.16f;

    static readonly StageArt art = FrozenJuiceRecipe.Art;
    static readonly Vector2 place = StageArt.At(840, 955), standHidden = StageArt.At(-300, 960), standPlace = StageArt.At(860, 960);

    FrozenJuiceForm? form;

    public FrozenJuiceForm Form => form ?? throw new InvalidOperationException("No mould has been chosen yet.");

    /// <summary>Replaces the mould.</summary>
    public void CreateJuiceIceCream(int id)
    {
        Choices.Check(id, FrozenJuiceForm.Kinds, "Form");
        form?.Node.Destroy();
        var node = Node.Add("Form", place);
        node.Scale = new(Size);
        form = node.Add(new FrozenJuiceForm(id));
    }

    public Task MoveFormToChoseStickPosition() => Form.Node.MoveTo(place, 1).With(Ease.InSine).AsTask();

    /// <summary>Moves the stand onto the table.</summary>
    /// <returns>The opening of the stand, in the world.</returns>
    public Vector2 BringStand()
    {
        var stand = Node.Add("Stand", standHidden);
        art.Put(stand, "stand-back", order: IceCreamDepth.Things + 1);
        art.Put(stand, "stand-front", order: IceCreamDepth.Things + 3);
        stand.MoveTo(standPlace, 0.9f).With(Ease.OutSine);
        return standPlace + art.Point("stand-back", "slot");
    }
}
