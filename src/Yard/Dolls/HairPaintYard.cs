/*
 * Build sets up the barber's guest, lays a transparent paint layer over the hair and connects a
 * painter to a bar with two categories. Choosing in the first sets the painter's process, choosing
 * in the second its colour, and each choice leaves the other as it was. AddPaint must run before
 * the painter is made, since the painter needs its texture.
 */
using Game.MiniGames.Salon.Barber;
using Spares.MiniGames.Salon.Barber.Paint;

namespace Yard.Dolls;

/// <summary>
/// The barber's tools for painting on hair by hand, which no step of his game uses: polish, sprays, glitter and a sponge.
/// </summary>
public sealed class HairPaintYard : Scene
{
    /// <summary>
    /// The index of the tools among the categories given to CategoryBar. It must change if their
    /// order does.
    /// </summary>
    const int Tools = 0;

    static readonly string[] tools =
        ["icons/paintbrush", "icons/lotion-bottle", "effects/star", "effects/sparkle", "icons/artist-palette", "icons/sponge"];

    /// <summary>
    /// Dye 0 is left out: with a count of 8 the choices are 1 to 7. The id is the dye's own number,
    /// so OnSelected can look up the colour directly.
    /// </summary>
    static readonly ChoiceItem[] colours =
        [.. Enumerable.Range(1, HairDye.Count - 1).Select(dye => ChoiceItem.Colour(dye, HairDye.ColourOf(dye)))];

    protected override void Build()
    {
        var barber = BarberScene.Set(Root, isWashing: false, out var canvas);
        barber.Guest.PutOnCape();
        barber.Camera.SetPresetImmediate(BarberScene.BesidePanel);

        var sponge = Root.Add("Sponge", new(3.6f, -3)).Add(new Sponge { ComesToFinger = true });
        sponge.Node.Add(new Sprite("icons/sponge", order: 60));
        (sponge.Node.Scale, sponge.Node.Active) = (new(4), false);
        var paint = AddPaint(barber.Guest.Doll);
        var painter = Root.Add(new PaintProcessesController(barber.Guest.Skin.SkinIndex, sponge) { PaintingTexture = paint });
        // Gives the painter a colour from the start, so a tool can be chosen before any swatch.
        painter.SetColor(HairDye.ColourOf(1));

        // The id is the place in tools and goes straight to SetProcess, so that list must keep the
        // order of the painter's processes.
        ChoiceItem[] items = [.. tools.Select((tool, i) => new ChoiceItem(i, tool))];
        var bar = CategoryBar.AddTo(canvas, [new(tools[0], items), new("ui/panels/swatch", colours)], "HairPaint");
        bar.OnSelected += (category, item) =>
        {
            if (category == Tools) painter.SetProcess(item);
            else painter.SetColor(HairDye.ColourOf(item));
        };
        painter.Run(async () =>
        {
            await Delay.Seconds(0.3f);
            bar.Show();
        });
    }

    /// <summary>The paint lies over the hair and stays inside its shape.</summary>
    static PaintingTexture AddPaint(Skeleton doll)
    {
        // Needs a picture in the slot hair_front, so the guest must already have hair.
        var (hair, _) = doll.Shown("hair_front")!.Value;
        var paint = doll.Node.Add("Paint");
        // Ties the paint to the hair's slot, so it moves along with the head.
        paint.Add(new BoneFollower(doll, "hair_front"));
        paint.Add(new Sprite { SortingOrder = 5 });
        // Turns pixels into units: hair 250 wide gets a collider 2.5 wide. As a trigger it is
        // found by touch but pushes nothing.
        paint.Add(new BoxCollider(hair.Size.X / 100, hair.Size.Y / 100) { IsTrigger = true });
        APaintProcessController.MakeWorkSpace(paint);
        var texture = paint.Add(new PaintingTexture { Density = 2 });
        texture.SetTextureTransparent(hair);
        return texture;
    }
}
