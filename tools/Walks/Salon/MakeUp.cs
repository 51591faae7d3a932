/*
 * Treats the client's face, paints it category by category, and then compares the saved look with
 * the choices made. The care ends when the category bar has a current category, whether the child
 * follows the hints or uses the tools itself. Each painting step taps a product and rubs the part
 * of the face that belongs to it. The steps depend on their order, since the tools of the care are
 * awaited on the tray one after the other.
 */
using Game.MiniGames.Salon.MakeUp;
using Game.MiniGames.Salon.MakeUp.Painting;
using Game.MiniGames.Salon.MakeUp.Prepare;

namespace Walks.Salon;

/// <summary>The whole make-up, from the cape to red lips, strong brows, blue lids, long lashes and a butterfly on the face.</summary>
sealed class MakeUp : WalkThrough
{
    /// <summary>
    /// These numbers build the names of the buttons and, at the end, those of the expected
    /// pictures: Lipstick 1 is tapped as MakeUp0-1 and looked for as mouth_1.
    /// </summary>
    const int Lipstick = 1, Brows = 4, Shadow = 1, Lashes = 2, Mask = 4;

    public override Scenes Floor => Scenes.ReceptionFloor_1;
    public override CabinetType Entry => CabinetType.MAKE_UP;
    protected override bool IsAdmired => true;
    public override int Reward => 20;

    protected override void Play(Child child)
    {
        var client = World.Scene!.Root.GetBelow<Client>()!;
        var face = client.On(0, -70, "Face to rub");
        var bar = World.Scene.Root.GetBelow<CategoryBar>()!;
        if (child.Habit == Habit.RubsOn) child.PlayAlong(until: () => bar.Current >= 0);
        else Care(child, client, face);

        child.Tap($"MakeUp0-{Lipstick}");
        PaintWith(child, "mouth", new(2.4f, 1.4f));
        child.Tap("MakeUp1");
        child.Tap($"MakeUp1-{Brows}");
        PaintWith(child, "brow_near", new(2, 1));
        child.Tap("MakeUp2");
        child.Tap($"MakeUp2-{Shadow}");
        PaintWith(child, "shadow", new(5, 2.4f));
        child.Tap("MakeUp4");
        child.Tap($"MakeUp4-{Lashes}");
        PaintWith(child, "mascara", new(5, 2.4f));
        child.Tap("MakeUp5");
        child.Tap($"MakeUp5-{Mask}");
        var mask = client.Doll.Worn("mask");
        // Buttons count from 1 and the list from 0, so button 4 has to give Masks[3].
        child.Expect(mask == PaintFace.Masks[Mask - 1], "the mask is not on her face");
        child.Tap("MakeUpApply");
        child.Tap("FinishMakeUp");
        child.AwaitWinPanel();
        var look = string.Join(' ', SaveManager.GetSkinVariant(client.Skin.SkinIndex).Skins);
        // Shadow and lashes are looked for as one joined name, here shadow_1+mascara_2, so both
        // have to be saved together.
        child.Expect(look.Contains($"mouth_{Lipstick}") && look.Contains($"brows_{Brows}") && look.Contains(mask)
            && look.Contains($"shadow_{Shadow}+mascara_{Lashes}"), $"she goes home otherwise: {look}");
    }

    static void Care(Child child, Client client, Node face)
    {
        Vector2 all = new(5.8f, 5.4f);
        child.Drag(child.Find("cape-folded"), client.On(0, 40));
        foreach (var tool in (string[])["soap", "napkin", "mask-brush"]) child.Rub(face, all, 4, tool: AwaitTool(child, tool));
        child.Drag(AwaitTool(child, "cucumber"), client.On(-53, -92));
        child.Wait(1);
        if (Awaits<LayCucumbers>()) // a finger that was still at the mask may have laid one, too
        {
            AwaitTool(child, "cucumber");
            child.Tap(client.On(53, -92)); // the other slice comes to the touched eye
        }
        child.Rub(face, all, 4, tool: AwaitTool(child, "pad"));
        AwaitTool(child, "cream");
        child.Wait(1);
        // The number of dots isn't fixed here: each hint gets cream, and the smeared dot has to be
        // gone before the next hint is sought. No hint left ends the loop.
        while (World.Scene!.Root.Find("dot-hint") is { } place)
        {
            child.Drag(AwaitTool(child, "cream"), place);
            child.Await(() => World.Scene!.Root.Find("dot") == null, "smear");
            child.Wait(0.4f);
        }
        child.Rub(face, all, 4);
        child.Rub(client.On(74, -44), new(2.4f, 1.8f), 2);
        // This is the state at which the other way through the care stops, too, so painting starts
        // alike after both.
        child.Await(() => World.Scene!.Root.GetBelow<CategoryBar>()!.Current >= 0, "lipstick");
        child.Wait(1.5f);
    }

    /// <summary>
    /// Compares the exact type: a mission of a class derived from T doesn't count.
    /// </summary>
    static bool Awaits<T>() => World.Scene!.Root.GetBelow<MissionController>()!.GetCurrentMissionType() == typeof(T);

    /// <summary>Waits until a tool lies on the tray.</summary>
    static Node AwaitTool(Child child, string name)
    {
        // The condition stores what it finds here while it is polled, so the result is set once
        // the wait has succeeded.
        Node? tool = null;
        child.Await(() => (tool = World.Scene!.Root.Find("tray")!.Children.FirstOrDefault(one => one.Name == name && one.IsLive)) != null,
            name);
        return tool!;
    }

    static void PaintWith(Child child, string slot, Vector2 size)
    {
        // The pause comes before the search, so that the painted part is looked up only after the
        // tap has had time to take effect.
        child.Wait(1.2f);
        child.Rub(child.Find("Painted " + slot), size, 3);
    }
}
