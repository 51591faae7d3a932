using static Game.MiniGames.Salon.MakeUp.MakeupScene;

namespace Game.MiniGames.Salon.MakeUp.Painting;

/// <summary>A part of the face while a new colour comes out under the lipstick or the pencil.</summary>
sealed class PaintedPart
{
    readonly Client client;
    readonly RubProcessModel painting;

    public FacePart Part { get; }
    public Sponge Tool { get; }

    /// <summary>The part's look before anything was painted.</summary>
    public string Before { get; }

    /// <summary>The first bit of the new colour is on the face.</summary>
    public event Action<string>? Touched;

    public event Action? Finished;

    PaintedPart(Client client, FacePart part, string look, Color? colour, string? before)
    {
        (this.client, Part) = (client, part);
        Before = before ?? client.Doll.Worn(part.Part);
        var isWiped = look == "";
        var surfaces = isWiped ? [WornPart.Paint(client.Doll, part.Slots[0], density: 5)]
            : WornPart.Uncover(client.Doll, part.Part, look, part.Slots, density: 5);
        Tool = AddTool(colour);
        painting = Tool.Node.Add(new RubProcessModel(surfaces, isWiped ? RubKind.Clean : RubKind.Uncover, part.Radius, part.Sound)
        {
            Tool = Tool,
        });
        var isTouched = false;
        painting.Percent.OnValueChanged += share =>
        {
            if (share > 0 && !isTouched) Touched?.Invoke(look);
            isTouched |= share > 0;
        };
        painting.OnFullyMixed += () => Finished?.Invoke();
        painting.Enable(true);
    }

    public static PaintedPart Begin(Client client, FacePart part, string look, Color? colour, string? before) =>
        new(client, part, look, colour, before);

    Sponge AddTool(Color? colour)
    {
        var node = client.Node.Scene!.Root.Add("Tool", client.Doll.BoneToWorld("head", Part.Rest));
        node.Scale = new(0.11f * Part.Height);
        Art.Put(node, Part.Tool, order: 60);
        if (colour is { } tint) Art.Put(node, Part.Tool + "-tip", order: 61).Tint = tint;
        return node.Add(new Sponge { ComesToFinger = true, IsChosen = true });
    }

    public void ShowHint(DefaultHintService hints) => painting.StartHint(hints, null);

    public void PutToolAway()
    {
        painting.Enable(false);
        Tool.Node.Destroy();
    }

    /// <param name="look">The look that the doll keeps; null restores the one before.</param>
    public void End(string? look)
    {
        PutToolAway();
        client.Doll.Wear(Part.Part, look ?? Before);
        WornPart.Finish(client.Doll, Part.Slots);
    }
}
