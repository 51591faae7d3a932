using static Game.MiniGames.Salon.MakeUp.MakeupScene;

namespace Game.MiniGames.Salon.MakeUp.Painting;

/// <summary>
/// Lets the child make up lips, brows, eyes and masks, as often as it likes. A colour counts as soon as some of it is on the face. One
/// button ends a part and shows the whole face; the other ends the game.
/// </summary>
sealed class PaintFace(Client client, CategoryBar bar, ApplyButton finish, ActionCamera camera, FingerController lesson) : GuidedMission
{
    /// <summary>The number of the item that takes the mask or the colour off again.</summary>
    const int Nothing = -1;

    static readonly FacePart
        lips = new("mouth", ["F2637E", "E0263F", "A8348C", "FF7A4D", "B48CF0", "FF5CB8", "C97B52", "E0406E"], ["mouth"], new(0, -25), 8.5f,
            4.6f, "sfx_paint_lips", "stick")
        { Rest = new(25, 28) },
        brows = new("brows", ["4A2C2A", "C98A45", "3B2233", "5E3A2E", "8C6BE0", "E8629E"], ["brow_near", "brow_far"], new(0, -150), 9, 6.4f,
            "sfx_paint_eyebrows", "pencil"),
        shadow = OnLids("shadow", ["FF5FA2", "3E8FE8", "2DBE9C", "F2A52B", "8E55E0", "D8433B"], 14, "sfx_cosmetic_brush", "applicator"),
        liner = OnLids("liner", ["241428", "2079E8", "F03E8C", "F0A41E", "18A98C", "8445DE"], 12, "sfx_paint_eyebrows", "pen"),
        mascara = OnLids("mascara", ["1E1024", "2468D8", "8A3FD0", "E03A8A", "128C74", "C77A14"], 12, "sfx_cosmetic_brush", "wand");

    static FacePart OnLids(string part, string[] colours, float radius, string sound, string tool) =>
        new(part, colours, [part], new(0, -105), radius, 6.8f, sound, tool) { IsOnLids = true };

    /// <summary>The parts in the order of their categories, which are followed by the masks.</summary>
    static readonly FacePart[] parts = [lips, brows, shadow, liner, mascara];

    static readonly ChoiceItem cleaner = new(Nothing, Art["pad"]);

    /// <summary>The categories of the bar. A feast's own masks come first among the masks.</summary>
    public static IReadOnlyList<Category> Categories =>
    [
        Colours(lips, "lipstick-1", i => Art[$"lipstick-{i}"]),
        Colours(brows, "pencil", i => $"doll/parts/front/brows/brows_{i}.near"),
        .. parts.Where(part => part.IsOnLids).Select(part => Colours(part, part.Part + "-1", i => Art[$"{part.Part}-{i}"])),
        new("doll/parts/front/mask/mask_2",
            [.. Masks.Select((mask, i) => new ChoiceItem(i + 1, $"doll/parts/front/mask/{mask}")),
            new ChoiceItem(Nothing, "ui/symbols/close") { Tint = Color.Hex("#F4558E") }]) { Preselects = false },
    ];

    /// <summary>The masks in the order of their cards: those of today's feast, bought ones of others, and the usual ones.</summary>
    public static IReadOnlyList<string> Masks
    {
        get
        {
            var today = EventsDataProvider.GetCurrentEvent();
            return [.. from feast in Enum.GetValues<Event>().OrderBy(feast => feast != today)
                       from mask in SkinNames.OfFeast(SkeletonData.Load("doll"), "mask", feast)
                       where feast == today || ContentItem.IsItemBought(ContentItem.GarmentID(mask))
                       select mask,
                .. Enumerable.Range(1, 4).Select(i => $"mask_{i}")];
        }
    }

    static Category Colours(FacePart part, string picture, Func<int, string> item) =>
        new(Art[picture], [.. part.Colours.Select((_, i) => new ChoiceItem(i, item(i))), cleaner]);

    /// <summary>The masks that are offered. They are kept here, because the feast may end meanwhile.</summary>
    readonly IReadOnlyList<string> masks = Masks;

    PaintedPart? painted;

    /// <summary>The chosen mask; empty for none.</summary>
    string mask = "";

    /// <summary>The categories that were opened.</summary>
    readonly HashSet<int> seen = [];

    /// <summary>The looks that have been painted on, by part.</summary>
    readonly Dictionary<string, string> chosen = [];

    /// <summary>Whether something on the face isn't approved yet; null until the first part is, because the care would be lost, too.</summary>
    public bool? HasWork { get; private set; }

    protected override async Task Play()
    {
        PhotographMasks();
        foreach (var panel in bar.Panels.Take(parts.Length)) panel.HandOver = () => painted?.Tool.Take();
        bar.OnCategory += Frame;
        lesson.StartTutorial(8);
        var isOver = false;
        finish.OnClicked += () => isOver = true;
        bar.OnSelected += Put;
        bar.Apply.OnClicked += FinishPaintingPart;
        bar.Show();
        await Delay.Until(() => isOver);
        Hints.CancelHint();
        finish.Hide();
        bar.Hide();
        bar.OnSelected -= Put;
        bar.Apply.OnClicked -= FinishPaintingPart;
        bar.OnCategory -= Frame;
        lesson.StopTutorial();
    }

    /// <summary>Shows the masks on a face, because face paint alone is nothing but loose strokes.</summary>
    void PhotographMasks()
    {
        var photographer = bar.Node.Add(new DollPhotographer());
        foreach (var (mask, button) in masks.Zip(bar.Panels[parts.Length].SelectButtons))
        {
            var icon = button.Node.Require<LockView>().Icon;
            icon.Node.Frame.Size *= 1.15f;
            photographer.TakePicture(button.Node, icon, ItemType.Masks, SkinNames.Write("mask", mask));
        }
    }

    /// <summary>Moves the camera to the part on which the child works.</summary>
    void Frame(int category)
    {
        seen.Add(category);
        Hints.StartSelectionPanelHint(bar);
        finish.Hide();
        Leave();
        if (category < parts.Length && parts[category] == brows) client.Look("content");
        camera.MoveByPreset(category < parts.Length ? parts[category].View(client) : MaskView);
    }

    /// <summary>
    /// Ends a part, and shows the whole face. The doll keeps it, even if the child leaves now, goes on with another part, or is done.
    /// </summary>
    void FinishPaintingPart()
    {
        Leave();
        client.SaveChanges(chosen.GetValueOrDefault(lips.Part), chosen.GetValueOrDefault(brows.Part), mask);
        HasWork = false;
        bar.CloseCategory();
        camera.MoveByPreset(Face);
        client.React("joy", ExclamationType.SO_BEAUTIFULL);
        finish.Show();
        lesson.StopTutorial();
        lesson.StartTutorial(12);
        var next = Enumerable.Range(0, bar.Buttons.Count).Where(category => !seen.Contains(category))
            .Select(category => bar.Buttons[category].Node);
        Hints.StartTapHint(next.FirstOrDefault(finish.Node));
    }

    void Leave()
    {
        End(painted);
        painted = null;
        client.Look("");
    }

    void Put(int category, int item)
    {
        if (category == parts.Length) PutOnMask(item);
        else if (parts[category] is var part && item == Nothing) Wipe(part);
        else Begin(part, $"{part.Part}_{item}", Color.Hex(part.Colours[item]));
    }

    void Wipe(FacePart part)
    {
        if (part.IsOnLids) Leave();
        if (client.Doll.Worn(part.Part) != "") Begin(part.Cleaned, part.Bare, null);
        else client.React("content");
    }

    void PutOnMask(int item)
    {
        mask = item == Nothing ? "" : masks[item - 1];
        client.Doll.Wear("mask", mask);
        HasWork = true;
        client.React("joy", Chance.Value < 0.2f ? ExclamationType.THOUGHTFUL : null);
        Particles.Show(Effects.Stars, client.Doll.BoneToWorld("head", new(0, -90)));
        Hints.StartTapHint(bar.Apply.Node);
    }

    void Begin(FacePart part, string look, Color? colour)
    {
        painted?.PutToolAway();
        client.Look(part.IsOnLids ? "sleep" : client.Calm); // paint comes onto a face that doesn't move
        painted = PaintedPart.Begin(client, part, look, colour, painted?.Before);
        painted.Touched += name =>
        {
            chosen[part.Part] = name;
            HasWork = true;
            lesson.StopTutorial();
        };
        painted.Finished += () =>
        {
            if (part.IsOnLids)
            {
                WornPart.Finish(client.Doll, part.Slots);
                client.CloseEyesFor(painted.Tool);
            }
            client.React("joy", Chance.Value < 0.2f ? ExclamationType.THOUGHTFUL : null);
            Particles.Show(Effects.Stars, client.Doll.BoneToWorld("head", part.Middle));
            lesson.StartTutorial(11);
            Hints.StartTapHint(bar.Apply.Node);
        };
        lesson.StopTutorial();
        lesson.StartTutorial(part.Part == lips.Part ? 9 : 10);
        painted.ShowHint(Hints);
    }

    /// <summary>Ends a part: a look that was begun is completed, one that was only chosen is dropped.</summary>
    void End(PaintedPart? part) => part?.End(chosen.GetValueOrDefault(part.Part.Part));
}
