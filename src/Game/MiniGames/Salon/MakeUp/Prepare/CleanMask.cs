/*
 * Wipes the painted mask off by rubbing the texture that is already on the face, then takes the
 * mask off the doll's look.
 */
namespace Game.MiniGames.Salon.MakeUp.Prepare;

/// <summary>Lets the child wipe the mask off with a soft pad.</summary>
sealed class CleanMask(Table table) : MakeupStep(table, MakeupSign.Clean, lesson: 5)
{
    protected override async Task Work()
    {
        var pad = await Bring(6);
        var mask = Client.Node.Find("Painted mask")!.Require<PaintingTexture>();
        // This texture was already rubbed while the mask was painted on, so the wiping needs a
        // fresh count.
        mask.ResetCountPixels();
        await Fill(pad.Add(new RubProcessModel(mask, RubKind.Clean, 28, "sfx_clean_up_face") { Tool = pad.Require<Sponge>() }));
        WornPart.Finish(Client.Doll, "mask");
        Client.Doll.Wear("mask", "");
        Client.React("joy");
        Particles.Show(Effects.Stars, Client.Doll.BoneToWorld("head", new(0, -90)));
        Pass();
    }
}
