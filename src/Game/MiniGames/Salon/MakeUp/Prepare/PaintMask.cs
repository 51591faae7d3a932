namespace Game.MiniGames.Salon.MakeUp.Prepare;

/// <summary>Lets the child spread a green mask over the face. The doll closes her eyes until it is off again and the cream is rubbed in.</summary>
sealed class PaintMask(Table table) : MakeupStep(table, MakeupSign.Mask, lesson: 3)
{
    protected override async Task Work()
    {
        var brush = await Bring(3);
        Client.Look("sleep");
        var mask = WornPart.Uncover(Client.Doll, "mask", "mask_0", ["mask"], density: 3)[0];
        mask.FinishShare = 0.8f; // also for wiping it off
        WornPart.CountOnlySeen(Client.Doll, "mask", mask);
        await Fill(brush.Add(new RubProcessModel(mask, RubKind.Uncover, 26, "sfx_cosmetic_brush") { Tool = brush.Require<Sponge>() }));
        Client.React("content");
        Pass();
    }
}
